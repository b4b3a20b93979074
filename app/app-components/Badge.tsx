import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { Node } from './Node';

const COLORS = {
  ORANGE: { strong: color.label_brown_p, soft: color.label_brown_s },
  BLUE: { strong: color.label_sapphire_p, soft: color.label_sapphire_s },
  GREEN: { strong: color.message_success, soft: color.label_green_s },
};

interface BadgeProps {
  color?: keyof typeof COLORS;
  /** White text on the strong colour. */
  reverse?: boolean;
  /** Round ends. */
  round?: boolean;
  size?: 'sm';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/**
 * A small chip that marks a record.
 * @deprecated Use `ColorTag`.
 */
export function Badge({
  color: name = 'ORANGE',
  reverse,
  round,
  size,
  style,
  textStyle,
  children,
}: BadgeProps) {
  const { strong, soft } = COLORS[name];
  const small = size === 'sm';
  return (
    <View
      style={[
        styles.chip,
        small && styles.smallChip,
        round && styles.round,
        { backgroundColor: reverse ? strong : soft },
        style,
      ]}
    >
      <Node
        style={[styles.text, small && styles.smallText, { color: reverse ? color.white : strong }, textStyle]}
      >
        {children}
      </Node>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
  smallChip: { paddingHorizontal: 6, paddingVertical: 0 },
  round: { borderRadius: 12 },
  text: { fontSize: 12, lineHeight: 18 },
  smallText: { fontSize: 11, lineHeight: 16 },
});
