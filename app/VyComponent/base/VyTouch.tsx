import type { ReactNode } from 'react';
import { type Insets, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

const NEAR: Insets = { top: 5, bottom: 5, left: 5, right: 5 };

interface VyTouchProps extends Omit<TouchableOpacityProps, 'hitSlop'> {
  hitSlop?: Insets;
  children?: ReactNode;
}

/** Makes its content pressable; with nothing to press the content stands alone. */
export function VyTouch({ onPress, hitSlop, children, ...rest }: VyTouchProps) {
  if (!onPress && !rest.onLongPress) return children;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      onPress={onPress}
      hitSlop={hitSlop ? { ...NEAR, ...hitSlop } : NEAR}
    >
      {children}
    </TouchableOpacity>
  );
}
