import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

/** A white card on the home page. Its content wraps into rows. */
export const HomeCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {title && (
      <VyText style={styles.title} accessibilityRole="header" selectable={false}>
        {title}
      </VyText>
    )}
    <View style={styles.rows}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: px2dp(12),
    marginBottom: px2dp(10),
    paddingVertical: px2dp(8),
    borderRadius: px2dp(12),
    backgroundColor: 'white',
  },
  title: {
    marginHorizontal: px2dp(16),
    marginVertical: px2dp(6),
    fontSize: FontSize.fs_16,
    fontWeight: 'bold',
  },
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
});
