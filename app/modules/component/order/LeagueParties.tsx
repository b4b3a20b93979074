import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { ColorTag } from '@/kit/display/ColorTag';

interface LeagueParty {
  /** 承租 or 出租 */
  side: string;
  name?: string;
  /** The person who represents the party. */
  person?: string;
}

/** Who rents from whom in a joint venture. */
export const LeagueParties = ({
  parties,
  style,
}: {
  parties: readonly LeagueParty[];
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.parties, style]}>
    {parties.map(({ side, name, person }) => (
      <View key={side} style={styles.party}>
        <ColorTag title={side} color="default" style={styles.side} />
        <VyText selectable={false} numberOfLines={1} style={styles.name}>
          {name || '-'}
        </VyText>
        {!!person && (
          <VyText selectable={false} numberOfLines={1} style={styles.person}>
            {person}
          </VyText>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  parties: { marginHorizontal: px2dp(12), gap: px2dp(8) },
  party: { flexDirection: 'row', alignItems: 'center' },
  side: { marginBottom: 0 },
  name: { flex: 1 },
  person: { maxWidth: '45%', marginLeft: px2dp(8), color: color.text_secondary, fontSize: FontSize.fs_13 },
});
