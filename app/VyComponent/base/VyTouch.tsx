import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { type HitArea, TouchTarget } from './TouchTarget';

interface VyTouchProps extends Omit<TouchableOpacityProps, 'hitSlop'> {
  /** The minimum hit area. False doesn't enlarge it, for controls that fill a row. */
  hitArea?: HitArea | false;
  children?: ReactNode;
}

/** Makes its content pressable. Without a handler, it renders only the content. */
export function VyTouch({ onPress, hitArea, children, ...rest }: VyTouchProps) {
  if (!onPress && !rest.onLongPress) return children;
  return (
    <TouchableOpacity accessibilityRole="button" {...rest} onPress={onPress}>
      {hitArea !== false && <TouchTarget {...hitArea} />}
      {children}
    </TouchableOpacity>
  );
}
