import { StyleSheet, View } from 'react-native';
import { lineStyle } from '@/form/listStyles';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { ColorTag } from '../display/ColorTag';

export interface Choice {
  title: string;
  tag?: string | false;
  /** Who is in charge of it, shown on the right. */
  side?: string;
  /** Further lines under the title. */
  lines?: string[];
}

interface ChoiceRowProps extends Choice {
  /** There is an index of letters beside the list, so all rows have the same height. */
  indexed?: boolean;
  /** In pixels of the design, as for `px2dp`. */
  height?: number;
  onPress: () => void;
}

/** A row to choose. Further lines tell entries of the same name apart. */
export const ChoiceRow = ({
  title,
  tag,
  side,
  lines = [],
  indexed,
  height = 40,
  onPress,
}: ChoiceRowProps) => (
  <VyTouch
    hitArea={false}
    style={[
      styles.row,
      lineStyle.bottom,
      { minHeight: px2dp(height) },
      indexed ? styles.indexed : styles.free,
    ]}
    onPress={onPress}
  >
    <View style={styles.head}>
      <VyText
        selectable={false}
        // With an index of letters, the row can't grow.
        numberOfLines={indexed && lines.length > 1 ? 1 : 2}
        style={[styles.title, lines.length > 0 && styles.heading]}
      >
        {title}
      </VyText>
      <ColorTag hollow color="tag_red" title={tag || undefined} style={styles.tag} />
      {side !== undefined && (
        <VyText selectable={false} style={styles.side}>
          {side}
        </VyText>
      )}
    </View>
    {lines.map((line, index) => (
      <VyText key={index} selectable={false} numberOfLines={1} style={styles.line}>
        {line}
      </VyText>
    ))}
  </VyTouch>
);

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: px2dp(2), paddingHorizontal: px2dp(15) },
  indexed: { paddingRight: px2dp(40) },
  /** These rows have no fixed height, so a long name may take more room. */
  free: { paddingVertical: px2dp(6) },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: FontSize.fs_12 },
  heading: { fontSize: FontSize.fs_14 },
  tag: { flexShrink: 0, marginLeft: px2dp(6), marginRight: 0, marginBottom: 0 },
  side: {
    flexShrink: 0,
    marginLeft: 'auto',
    paddingLeft: px2dp(8),
    color: color.red,
    fontSize: FontSize.fs_12,
  },
  line: { color: color.text_secondary, fontSize: FontSize.fs_12 },
});
