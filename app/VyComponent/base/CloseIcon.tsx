import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface CloseIconProps {
  /** Length of its bars. */
  size: number;
  color: string;
  thickness?: number;
  /** Over each of its bars. */
  barStyle?: StyleProp<ViewStyle>;
}

/** The sign for closing. */
export function CloseIcon({ size, color, thickness = 1.5, barStyle }: CloseIconProps) {
  const bar = { width: size, height: thickness, borderRadius: thickness, backgroundColor: color };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={[styles.bar, bar, { transform: [{ rotate: '45deg' }] }, barStyle]} />
      <View style={[styles.bar, bar, { transform: [{ rotate: '135deg' }] }, barStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute' },
});
