import { useCallback, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, type ViewStyle } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { useWindowSize } from '@/platform/window';

/** How the content of a modal appears and disappears. The mask always fades. */
export type ModalAnimation = 'slide' | 'side' | 'fade' | 'scale' | 'none';

type Progress = Animated.Value | Animated.AnimatedInterpolation<number>;
type ContentStyle = Animated.WithAnimatedObject<Pick<ViewStyle, 'opacity' | 'transform'>>;

const contentStyles: Record<ModalAnimation, (value: Progress) => ContentStyle> = {
  slide: translateY => ({ transform: [{ translateY }] }),
  side: translateX => ({ transform: [{ translateX }] }),
  fade: opacity => ({ opacity }),
  scale: scale => ({ transform: [{ scale }] }),
  none: () => ({}),
};

/** The animation of a modal: 0 is hidden, 1 is fully open. */
export function useModalAnimate(type: ModalAnimation = 'slide', visible = false, duration = 200) {
  const [maskFadeAnim] = useState(() => new Animated.Value(0));
  const millis = type === 'none' ? 0 : duration;

  const maskFadeIn = useCallback(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(maskFadeAnim, { toValue: 1, duration: millis, easing, useNativeDriver }).start();
  }, [maskFadeAnim, millis]);

  /** `then` gets false if the exit was interrupted by a `maskFadeIn`. */
  const maskFadeOut = (then?: (finished: boolean) => void, outTime = millis) =>
    Animated.timing(maskFadeAnim, { toValue: 0, duration: outTime, useNativeDriver }).start(({ finished }) =>
      then?.(finished),
    );

  useEffect(() => {
    if (visible) maskFadeIn();
  }, [visible, maskFadeIn]);

  const { width, height } = useWindowSize();
  /** How far from its final position the content starts, if it slides in from the bottom or from the right. */
  const distance = type === 'slide' ? Math.floor(0.6 * height) : type === 'side' ? width : 0;
  const contentAnim: Progress = useMemo(
    () =>
      distance ? maskFadeAnim.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) : maskFadeAnim,
    [distance, maskFadeAnim],
  );
  return {
    maskFadeAnim,
    maskFadeIn,
    maskFadeOut,
    contentAnim,
    contentAnimStyle: contentStyles[type](contentAnim),
  };
}
