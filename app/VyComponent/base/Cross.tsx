import { StyleSheet, View } from 'react-native';

interface CrossProps {
  /** Length of its bars. */
  size: number;
  color: string;
  thickness?: number;
}

/** The sign for closing. */
export function Cross({ size, color, thickness = 1.5 }: CrossProps) {
  const bar = { width: size, height: thickness, borderRadius: thickness, backgroundColor: color };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={[styles.bar, bar, { transform: [{ rotate: '45deg' }] }]} />
      <View style={[styles.bar, bar, { transform: [{ rotate: '135deg' }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute' },
});
