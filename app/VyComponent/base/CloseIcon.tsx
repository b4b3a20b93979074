import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface CloseIconProps {
  /** The length of the two strokes. */
  size: number;
  color: string;
  thickness?: number;
  /** Added to the style of both strokes. */
  barStyle?: StyleProp<ViewStyle>;
}

/** An X, made of two rotated strokes. */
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
