import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { TagRow } from '@/kit/display/TagRow';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import {
  leagueDevices,
  leagueOrderDates,
  leagueOrderHead,
  type LeagueOrderItem,
  leagueParties,
} from './leagueOrder';
import { LeagueParties } from './LeagueParties';

interface LeagueOrderCardProps {
  dataSource?: LeagueOrderItem;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The order of a joint venture (league) in a list. */
export const LeagueOrderCard = ({ dataSource: order = {}, onPress, style }: LeagueOrderCardProps) => (
  <InfoCard
    horizontalLayout
    showAvatar={false}
    onPress={onPress}
    header={leagueOrderHead(order)}
    content={leagueOrderDates(order)}
    contentStyle={styles.dates}
    customContent={() => (
      <>
        <LeagueParties parties={leagueParties(order)} style={styles.block} />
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
    borderTopWidth: 1,
    borderTopColor: color.line_tertiary,
  },
});
