import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { PictureName } from '@/VyComponent/common/images/images';

export interface MenuEntry {
  title: string;
  icon?: PictureName;
  /** Shown at the end of the row, before the arrow. */
  value?: string;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** A white card of menu rows. */
export const MenuCard = ({ entries }: { entries: MenuEntry[] }) => (
  <View style={styles.card}>
    {entries.map(entry => (
      <MenuRow key={entry.title} {...entry} />
    ))}
  </View>
);

function MenuRow({ title, icon, value, onPress, onLongPress }: MenuEntry) {
  return (
    <VyTouch onPress={onPress} onLongPress={onLongPress}>
      <View style={styles.row}>
        {icon && <VyImageView name={icon} style={styles.icon} />}
        <VyText selectable={false}>{title}</VyText>
        <VyText style={styles.value} numberOfLines={1} selectable={false}>
          {value}
        </VyText>
        <VyImageView name="form_icon_right" style={styles.arrow} />
      </View>
    </VyTouch>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: px2dp(12),
    paddingHorizontal: px2dp(14),
    borderRadius: px2dp(12),
    backgroundColor: 'white',
  },
  row: { height: px2dp(52), flexDirection: 'row', alignItems: 'center', gap: px2dp(10) },
  icon: { width: px2dp(22), height: px2dp(22) },
  value: { flex: 1, textAlign: 'right', fontSize: FontSize.fs_13, color: color.text_tertiary },
  arrow: { width: px2dp(14), height: px2dp(14) },
});
