import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface SampleProps {
  /** The name of the state that the sample shows. */
  name: string;
  /** Places the children side by side instead of one below the other. */
  row?: boolean;
  /** As wide as a screen. */
  wide?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One state of a component with its name above it. */
export const Sample = ({ name, row = false, wide = false, style, children }: SampleProps) => (
  <View style={styles.sample}>
    <VyText style={styles.name}>{name}</VyText>
    <View style={[row && styles.row, wide && styles.wide, style]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  sample: { marginTop: px2dp(14) },
  name: { marginBottom: px2dp(6), fontSize: FontSize.fs_11, color: color.text_tertiary },
  wide: { marginHorizontal: -px2dp(24) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: px2dp(10) },
});
