import { StyleSheet, View } from 'react-native';
import { WarningBar } from '@/modules/component/display/WarningBar';
import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import type { InfoCardItem } from '@/modules/component/InfoCard/InfoCardItem';
import { leagueOrderTags } from '@/modules/component/order/leagueOrder';
import { orderStatusColor, orderStatusText } from '@/modules/component/order/orderStatus';
import { pagePath } from '@/services/webPages/pageAddress';
import { color } from '@/VyComponent/base/theme';
import type { OrderRecord } from '../OrderRecord';
import { isSigned } from '../orderState';
import { explainDate, leagueBanner } from './leagueNotices';

const headRows = (order: OrderRecord): InfoCardItem[] => [
  { name: '承租方：', value: order.basic?.partyBName, numberOfLines: 1 },
  { name: '出租方：', value: order.basic?.partyAName },
  {
    name: '进退场信息：',
    value: `(在租中 ${order.rentingNum ?? 0} 台) 点击查看 >`,
    visible: isSigned(order),
    onPress: () => $navigate('CustomWebView', { uri: pagePath`/league/enter-list?orderId=${order.id}` }),
  },
  {
    name: '订单支付信息：',
    value: '点击查看 >',
    visible: !!order.payInfoVo,
    onPress: () =>
      $navigate('CustomWebView', { uri: pagePath`/order/league/payment-info/customer/${order.id}` }),
  },
  {
    name: '租赁到期日：',
    value: order.expDate || '-',
    onPress: () => explainDate('expiry', order.expDate),
  },
  {
    name: '租赁预计结束日：',
    value: order.expectEndDate,
    visible: !!order.expReminder && !!order.expectEndDate,
    onPress: () => explainDate('end', order.expectEndDate),
  },
];

/** Whose joint venture it is, where it stands, and until when machines are let. */
export function LeagueOrderHeader({ order }: { order: OrderRecord }) {
  const banner = leagueBanner(order);
  return (
    <View>
      {!!banner && <WarningBar>{banner}</WarningBar>}
      <InfoCard
        horizontalLayout
        showAvatar={false}
        labelWidth="116px"
        header={{
          title: order.projectName || '-',
          titleNumberOfLines: 2,
          status: { name: orderStatusText(order), color: orderStatusColor(order.status) },
          label: leagueOrderTags(order),
          labelColor: 'red',
          hollow: true,
        }}
        content={headRows(order)}
        onPressTextValueStyle={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({ link: { color: color.pdf_blue } });
