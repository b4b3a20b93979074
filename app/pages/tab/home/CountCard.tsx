import { StyleSheet, View } from 'react-native';
import { GradientTitle } from '@/kit/display/GradientTitle';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { HomeCard } from './HomeCard';
import type { HomeCounts, StatisticCell } from './homeCounts';

interface CountCardProps {
  cells?: StatisticCell[];
  /** Undefined until the counts are loaded. */
  counts: HomeCounts['counts'];
  /** For counts of tasks that are waiting for the user. */
  waiting?: boolean;
}

/** Shows counts, three in a row. Each opens the list that it belongs to. */
export function CountCard({ cells, counts, waiting }: CountCardProps) {
  if (!cells?.length) return null;
  return (
    <HomeCard>
      {cells.map(({ name, key, open }) => {
        const count = counts && String(counts[key] ?? 0);
        return (
          <VyTouch key={key} style={styles.cell} accessibilityLabel={`${name} ${count ?? ''}`} onPress={open}>
            <View style={[styles.content, waiting && styles.turned]}>
              <VyText style={[styles.count, waiting && styles.waiting]} selectable={false}>
                {count ?? ' '}
              </VyText>
              {waiting ? (
                <GradientTitle title={name} style={styles.title} />
              ) : (
                <VyText style={styles.name} numberOfLines={1} selectable={false}>
                  {name}
                </VyText>
              )}
            </View>
          </VyTouch>
        );
      })}
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  cell: { width: '33.33%', paddingVertical: px2dp(8) },
  content: { alignItems: 'center', gap: px2dp(4) },
  turned: { flexDirection: 'column-reverse' },
  count: { fontSize: px2dp(22), lineHeight: px2dp(28), fontWeight: 'bold' },
  title: { alignSelf: 'center' },
  waiting: { color: color.red },
  name: { fontSize: FontSize.fs_12, color: color.text_secondary },
});
