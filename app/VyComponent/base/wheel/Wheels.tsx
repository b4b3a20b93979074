import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '../metrics';
import { color } from '../theme';
import { VyGradients } from '../VyGradients';
import { WHEEL_ROW_HEIGHT, VISIBLE_ROWS } from './Wheel';

interface WheelsProps {
  /** One `Wheel` or several side by side. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The frame around a set of wheels. The row in the band is the chosen one, and the others fade out. */
export function Wheels({ children, style }: WheelsProps) {
  return (
    <View style={[styles.wheels, style]}>
      <View style={styles.band} />
      {children}
      <View style={[styles.shade, styles.above]}>
        <VyGradients type="column" colors={['#ffffff', '#ffffff00']} style={styles.fill} />
      </View>
      <View style={[styles.shade, styles.below]}>
        <VyGradients type="column" colors={['#ffffff00', '#ffffff']} style={styles.fill} />
      </View>
    </View>
  );
}

const OUTSIDE = (WHEEL_ROW_HEIGHT * (VISIBLE_ROWS - 1)) / 2;

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: WHEEL_ROW_HEIGHT * VISIBLE_ROWS, paddingHorizontal: px2dp(16) },
  band: {
    position: 'absolute',
    left: px2dp(16),
    right: px2dp(16),
    top: OUTSIDE,
    height: WHEEL_ROW_HEIGHT,
    borderRadius: px2dp(8),
    backgroundColor: color.bg_secondary,
  },
  shade: { position: 'absolute', left: 0, right: 0, height: OUTSIDE, pointerEvents: 'none' },
  above: { top: 0 },
  below: { bottom: 0 },
  fill: { flex: 1 },
});
