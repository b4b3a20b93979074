import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Node } from './Node';

export interface LabelValueLayout {
  /** Label and value on one line. */
  horizontal?: boolean;
  labelWidth?: number;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

interface LabelValueProps extends LabelValueLayout, ComponentProps<typeof View> {
  label?: ReactNode;
  value?: ReactNode;
}

export const LabelValue = ({
  label,
  value,
  horizontal,
  labelWidth,
  labelStyle,
  valueStyle,
  style,
  ...view
}: LabelValueProps) => (
  <View {...view} style={[horizontal && styles.row, style]}>
    <Node style={[styles.label, !!labelWidth && { width: labelWidth, marginRight: 16 }, labelStyle]}>
      {label}
    </Node>
    <Node style={[styles.value, horizontal && styles.fill, valueStyle]}>{value}</Node>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fill: { flex: 1 },
  label: { color: '#999999', fontSize: 14, lineHeight: 22 },
  value: { color: '#000000', fontSize: 14, lineHeight: 22 },
});
