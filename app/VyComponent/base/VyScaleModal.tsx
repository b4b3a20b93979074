import { type ReactNode, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { px2dp } from './metrics';
import { Overlay, type OverlayHandle } from './Overlay';
import { useModalAnimate } from './useModalAnimate';

interface VyScaleModalProps {
  visible?: boolean;
  children?: ReactNode;
  /** In units of the 375-wide design. */
  width?: number;
  height?: number;
  animationStyle?: { inTime?: number; outTime?: number };
  onClose?: () => void;
}

/**
 * A box at the bottom of the screen that opens by growing to its full size.
 * @deprecated Use `VySimpleModal`.
 */
export function VyScaleModal({
  visible = false,
  children,
  width = 200,
  height = 100,
  animationStyle: { inTime = 600, outTime = 500 } = {},
  onClose,
}: VyScaleModalProps) {
  const overlay = useRef<OverlayHandle>(null);
  const { contentAnimStyle, maskFadeOut } = useModalAnimate('scale', visible, inTime);
  const close = () =>
    maskFadeOut(() => {
      void overlay.current?.close().then(onClose);
    }, outTime);

  return (
    <Overlay ref={overlay} visible={visible} style={styles.bottom} onPressMask={close} onRequestClose={close}>
      <Animated.View style={[styles.box, { width: px2dp(width), height: px2dp(height) }, contentAnimStyle]}>
        {children}
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  box: { backgroundColor: 'white' },
});
