import { StyleSheet, View } from 'react-native';
import { WarningBar } from '@/kit/display/WarningBar';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { leagueOrderHead } from '@/modules/component/order/leagueOrder';
import { LeagueParties } from '@/modules/component/order/LeagueParties';
import { pagePath } from '@/services/webPages/pageAddress';
import { color } from '@/VyComponent/base/theme';
import type { OrderDetail } from '../OrderDetail';
import { isSigned } from '../orderState';
import { explainDate, leagueBanner } from './leagueNotices';

const partiesOf = ({ basic }: OrderDetail) => [
  { side: '承租', name: basic?.partyBName },
  { side: '出租', name: basic?.partyAName },
];

const headRows = (order: OrderDetail): InfoCardItem[] => [
  {
    name: '进退场信息:',
    value: `(在租中 ${order.rentingNum ?? 0} 台) 点击查看 >`,
    icon: null,
    visible: isSigned(order),
    onPress: () => $navigate('CustomWebView', { uri: pagePath`/league/enter-list?orderId=${order.id}` }),
  },
  {
    name: '订单支付信息：',
    value: '点击查看 >',
    icon: null,
    visible: !!order.payInfoVo,
    onPress: () =>
      $navigate('CustomWebView', { uri: pagePath`/order/league/payment-info/customer/${order.id}` }),
  },
  {
    name: '租赁到期日：',
    value: order.expDate || '-',
    icon: 'order_help_circle',
    wholeLine: true,
    onPress: () => explainDate('expiry', order.expDate),
  },
  {
    name: '租赁预计结束日：',
    value: order.expectEndDate,
    icon: 'order_help_circle',
    wholeLine: true,
    visible: !!order.expReminder && !!order.expectEndDate,
    onPress: () => explainDate('end', order.expectEndDate),
  },
];

/** Shows the parties of a joint venture's order, its state, and when the lease ends. */
export function LeagueOrderHeader({ order }: { order: OrderDetail }) {
  const banner = leagueBanner(order);
  return (
    <View>
      {!!banner && <WarningBar>{banner}</WarningBar>}
      <InfoCard
        horizontalLayout
        showAvatar={false}
        labelWidth="116px"
        header={leagueOrderHead(order)}
        customTopContent={() => <LeagueParties parties={partiesOf(order)} />}
        content={headRows(order)}
        onPressTextValueStyle={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({ link: { color: color.pdf_blue } });
