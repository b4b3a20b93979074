import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { type HitArea, TouchTarget } from './TouchTarget';

interface VyTouchProps extends Omit<TouchableOpacityProps, 'hitSlop'> {
  /** The least place that takes its presses; none besides its own for what stands in rows. */
  hitArea?: HitArea | false;
  children?: ReactNode;
}

/** Makes its content pressable; with nothing to press the content stands alone. */
export function VyTouch({ onPress, hitArea, children, ...rest }: VyTouchProps) {
  if (!onPress && !rest.onLongPress) return children;
  return (
    <TouchableOpacity accessibilityRole="button" {...rest} onPress={onPress}>
      {hitArea !== false && <TouchTarget {...hitArea} />}
      {children}
    </TouchableOpacity>
  );
}
