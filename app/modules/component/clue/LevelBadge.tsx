import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

const COLORS: Record<string, string | undefined> = {
  S: '#e74321',
  A: '#F26500',
  B: '#F2A200',
  C: '#F2DE00',
};

/** A badge that shows how promising a clue is. */
export function LevelBadge({ level }: { level?: string }) {
  if (!level || level === 'NONE') return null;
  return (
    <View style={[styles.badge, { backgroundColor: COLORS[level] }]}>
      <VyText selectable={false} style={styles.letter}>
        {level}
      </VyText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: px2dp(16),
    height: px2dp(16),
    marginRight: px2dp(4),
    borderRadius: px2dp(2),
    alignItems: 'center',
    justifyContent: 'center',
  },
  letter: { color: 'white', fontSize: FontSize.fs_12, lineHeight: px2dp(16) },
});
