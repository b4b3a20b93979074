import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { px2dp } from './metrics';
import { Overlay, type OverlayHandle } from './Overlay';

export interface VySimpleModalProps {
  /** `close()` plays the exit, calls `onClose` and settles after that. */
  ref?: Ref<OverlayHandle>;
  /** Owned by the parent, which clears it in `onClose`. Cleared without `close()`, the modal is gone at once. */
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
  /** The height of the box; wins over `offsetY`. */
  viewHeight?: number;
  /** The box is as high as its content. */
  heightAuto?: boolean;
  viewBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  onClose?: () => void;
  /** What a screen reader calls the modal. */
  label?: string;
}

/** A browser's window may be turned, and is low then: some rows have room all the same. */
const MIN_HEIGHT = px2dp(240);

/** A box at the bottom of the screen over a dimmed mask: the base of the sheets. */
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
