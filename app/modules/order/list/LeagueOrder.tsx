import { api } from '@/api/api';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { LeagueOrderCard } from '@/modules/component/order/LeagueOrderCard';
import { ListScreen } from '@/kit/screen/ListScreen';
import { PageTabs } from '@/kit/screen/PageTabs';
import { Authority } from '@/stores/Authority';
import type { OrderRow } from '../OrderDetail';
import { orderTabs, SIGNING_STATES } from './orderTabs';

declare module '@/services/screens' {
  interface Screens {
    LeagueOrder: undefined;
  }
}

const states = orderTabs<OrderRow>({
  load: api.leagueOrder.leagueOrderPage,
  bd: regionAndBd('customer'),
  word: '客户',
  states: { ...SIGNING_STATES, END: '已结束' },
  card: order => (
    <LeagueOrderCard
      dataSource={order}
      onPress={() => $navigate('LeagueOrderDetails', { id: order.id, orderType: 'customer' })}
    />
  ),
});

const tabs = [{ name: '订单管理', code: Authority.order.leagueOrderList, page: <PageTabs tabs={states} /> }];

/** Lists the orders of joint ventures. */
export const LeagueOrder = () => <ListScreen tabs={tabs} />;
