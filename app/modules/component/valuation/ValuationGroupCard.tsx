import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { GradientTitle } from '@/kit/display/GradientTitle';

/** Valuation clauses that belong together, under their title. */
export const ValuationGroupCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <GradientTitle title={title} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: px2dp(8),
    paddingHorizontal: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  head: {
    height: px2dp(50),
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.line_tertiary,
  },
});
