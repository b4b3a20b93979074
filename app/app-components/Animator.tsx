import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { type ModalAnimation, useModalAnimate } from '@/VyComponent/base/useModalAnimate';

interface AnimatorProps {
  type?: ModalAnimation;
  visible?: boolean;
  children?: ReactNode;
}

/** Animates its content when it appears. */
export function Animator({ type = 'fade', visible = true, children }: AnimatorProps) {
  const { contentAnimStyle } = useModalAnimate(type, visible);
  return <Animated.View style={contentAnimStyle}>{children}</Animated.View>;
}
