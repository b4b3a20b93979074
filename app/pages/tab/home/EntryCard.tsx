import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Omega } from '@/services/reporting/Omega';
import { permitted } from '@/stores/permitted';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { CornerBadge } from './CornerBadge';
import type { EntryGroup, EntryTile } from './entryTiles';
import { HomeCard } from './HomeCard';

function press({ open, event }: EntryTile): void {
  if (event) void Omega.onEvent(event);
  open();
}

/** A group of entries, without those that the user may not open. Nothing is shown if none are left. */
export const EntryCard = observer(function EntryCard({ title, tiles }: EntryGroup) {
  const allowed = permitted(tiles);
  if (!allowed.length) return null;
  return (
    <HomeCard title={title}>
      {allowed.map(tile => (
        <VyTouch key={tile.name} style={styles.tile} onPress={() => press(tile)}>
          <View>
            <VyImageView name={tile.icon} style={styles.icon} />
            <CornerBadge text={tile.tipsText} />
          </View>
          <VyText style={styles.name} numberOfLines={2} selectable={false}>
            {tile.name}
          </VyText>
        </VyTouch>
      ))}
    </HomeCard>
  );
});

const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', paddingVertical: px2dp(8), gap: px2dp(6) },
  icon: { width: px2dp(44), height: px2dp(44) },
  name: { paddingHorizontal: px2dp(4), fontSize: FontSize.fs_12, textAlign: 'center' },
});
