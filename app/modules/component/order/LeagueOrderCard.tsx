import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { ColorTag } from '../display/ColorTag';
import { TagRow } from '../display/TagRow';
import { InfoCard } from '../InfoCard/InfoCard';
import {
  leagueDevices,
  leagueOrderDates,
  type LeagueOrderItem,
  leagueOrderTags,
  leagueParties,
} from './leagueOrder';
import { orderStatusColor, orderStatusText } from './orderStatus';

interface LeagueOrderCardProps {
  dataSource?: LeagueOrderItem;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A league order in its list. */
export const LeagueOrderCard = ({ dataSource: order = {}, onPress, style }: LeagueOrderCardProps) => (
  <InfoCard
    horizontalLayout
    showAvatar={false}
    onPress={onPress}
    header={{
      title: order.projectName || '-',
      titleNumberOfLines: 2,
      status: { name: orderStatusText(order), color: orderStatusColor(order.status) },
      label: leagueOrderTags(order),
      labelColor: 'red',
      hollow: true,
    }}
    content={leagueOrderDates(order)}
    contentStyle={styles.dates}
    customContent={() => (
      <>
        <View style={styles.block}>
          {leagueParties(order).map(({ side, name, person }) => (
            <View key={side} style={styles.party}>
              <ColorTag title={side} color="default" style={styles.side} />
              <VyText selectable={false} numberOfLines={1} style={styles.name}>
                {name}
              </VyText>
              <VyText selectable={false} numberOfLines={1} style={styles.person}>
                {person}
              </VyText>
            </View>
          ))}
        </View>
        <TagRow tags={leagueDevices(order)} color="brown" style={styles.block} />
      </>
    )}
    style={style}
  />
);

const styles = StyleSheet.create({
  dates: { gap: px2dp(4) },
  block: {
    marginTop: px2dp(4),
    marginHorizontal: px2dp(12),
    paddingTop: px2dp(12),
    gap: px2dp(8),
    borderTopWidth: 1,
    borderTopColor: color.line_tertiary,
  },
  party: { flexDirection: 'row', alignItems: 'center' },
  side: { marginBottom: 0 },
  name: { flex: 1 },
  person: { maxWidth: '45%', marginLeft: px2dp(8), color: color.text_secondary, fontSize: FontSize.fs_13 },
});
