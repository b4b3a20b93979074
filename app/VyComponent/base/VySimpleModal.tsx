import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { px2dp } from './metrics';
import { Overlay, type OverlayHandle } from './Overlay';

export interface VySimpleModalProps {
  /** `close()` plays the exit animation, calls `onClose`, then resolves. */
  ref?: Ref<OverlayHandle>;
  /** The parent sets this to false in `onClose`. Without a `close()` before, the modal disappears at once. */
  visible?: boolean;
  children?: ReactNode;
  animationType?: 'slide' | 'fade' | 'none';
  maskClosable?: boolean;
  screenWidth?: number;
  screenHeight?: number;
  /** How much narrower than the screen the box is. */
  offsetX?: number;
  /** From the top of the screen to the top of the box. */
  offsetY?: number;
  /** The height of the box, which overrides `offsetY`. */
  viewHeight?: number;
  /** The box is as high as its content. */
  heightAuto?: boolean;
  viewBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  onClose?: () => void;
  /** The modal's name for screen readers. */
  label?: string;
}

/** The minimum height. Some rows stay visible even in a phone's browser in landscape orientation. */
const MIN_HEIGHT = px2dp(240);

/** A box at the bottom of the screen over a dimmed mask. Most other bottom sheets are based on it. */
export function VySimpleModal({
  ref,
  visible = false,
  children,
  animationType = 'slide',
  maskClosable = true,
  screenWidth,
  screenHeight,
  offsetX = 0,
  offsetY,
  viewHeight,
  heightAuto = false,
  viewBackgroundColor = '#ffffff',
  style,
  onClose,
  label,
}: VySimpleModalProps) {
  const overlay = useRef<OverlayHandle>(null);
  const close = async () => {
    await overlay.current?.close();
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ close }));

  const window = useWindowDimensions();
  const below = offsetY === undefined ? px2dp(335) : (screenHeight ?? window.height) - offsetY;
  const height = viewHeight ?? (heightAuto ? undefined : Math.max(below, MIN_HEIGHT));
  const across: ViewStyle = screenWidth
    ? { width: screenWidth - offsetX }
    : { alignSelf: 'stretch', marginHorizontal: offsetX / 2 };
  return (
    <Overlay
      ref={overlay}
      visible={visible}
      animation={animationType}
      label={label}
      style={styles.bottom}
      onPressMask={maskClosable ? close : undefined}
      onRequestClose={close}
    >
      <View style={[styles.box, across, { height, backgroundColor: viewBackgroundColor }, style]}>
        {children}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  box: { maxHeight: '100%', overflow: 'hidden' },
});
