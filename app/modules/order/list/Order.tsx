import { api } from '@/api/api';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { openOrder } from '@/modules/component/order/openOrder';
import { OrderCard } from '@/modules/component/order/OrderCard';
import { ListScreen } from '@/kit/screen/ListScreen';
import { PageTabs } from '@/kit/screen/PageTabs';
import type { SideName } from '@/modules/component/party/PARTIES';
import type { OrderRow } from '../OrderDetail';
import { ORDER_CODES, ORDER_SIDES } from '../orderSides';
import { orderTabs, SIGNING_STATES } from './orderTabs';

declare module '@/services/screens' {
  interface Screens {
    Order: undefined;
  }
}

const LISTS = {
  customer: { load: api.order.customerOrderPage, bd: regionAndBd('customer') },
  tenant: { load: api.order.tenantOrderPage, bd: regionAndBd('tenant') },
};

const tabOf = (side: SideName) => {
  const { word } = ORDER_SIDES[side];
  const tabs = orderTabs<OrderRow>({
    ...LISTS[side],
    word,
    states: SIGNING_STATES,
    card: order => (
      <OrderCard
        dataSource={order}
        type={side}
        showMoreInfo
        headerImg={isIntermediateMode(order.cooperationMode) ? 'rectangle_yellow' : 'rectangle_blue'}
        onPress={() => openOrder(order, side)}
      />
    ),
  });
  return { name: `${word}订单`, code: ORDER_CODES[side].viewOrder, page: <PageTabs tabs={tabs} /> };
};

const tabs = [tabOf('customer'), tabOf('tenant')];

export const Order = () => <ListScreen tabs={tabs} />;
