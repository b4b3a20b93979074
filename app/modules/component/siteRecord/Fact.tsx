import { StyleSheet, View } from 'react-native';
import { ColorTag } from '@/kit/display/ColorTag';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { valueText } from '@/kit/values/valueText';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

export interface FactItem extends Pick<InfoCardItem, 'name' | 'value' | 'alone' | 'visible'> {
  /** A tag after the value. */
  mark?: string | false;
}

interface FactProps extends FactItem {
  /** Users can select and copy the value. */
  selectable?: boolean;
}

/**
 * A name and its value on a card. Places and projects have a row to themselves (`alone`), and may need a second line.
 */
export const Fact = ({ name, value, mark, alone, selectable = false }: FactProps) => (
  <View style={styles.line}>
    <VyText selectable={selectable} numberOfLines={alone ? 2 : 1} style={styles.text}>
      <VyText style={styles.name}>{`${name}：`}</VyText>
      {valueText(value) || '-'}
    </VyText>
    {mark && <ColorTag title={mark} color="sapphire" style={styles.mark} />}
  </View>
);

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
  name: { color: color.text_tertiary, fontSize: FontSize.fs_13 },
  mark: { marginLeft: px2dp(6), marginBottom: 0 },
});
