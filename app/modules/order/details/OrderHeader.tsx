import { pick } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { api } from '@/api/api';
import { WarningBar } from '@/kit/display/WarningBar';
import { OrderCard } from '@/modules/component/order/OrderCard';
import type { OrderListItem } from '@/modules/component/order/orderRecord';
import type { SideName } from '@/modules/component/party/PARTIES';
import type { OrderDetail } from '../OrderDetail';
import { isIntermediary, isSignedWithContract } from '../orderState';
import { orderBanner, progressTip } from './orderBanner';

interface OrderHeaderProps {
  order: OrderDetail;
  side: SideName;
}

const AUTHENTICATION = {
  customer: ({ customerId }: OrderDetail) => api.customer.checkCustomerAuth({ customerId }),
  tenant: ({ tenantId }: OrderDetail) => api.merchant.checkTenantAuth({ tenantId }),
};

/** Whether the other party has verified their identity. It only matters while order and contract are both unsigned. */
function useAuthentication(side: SideName, order: OrderDetail): boolean | undefined {
  const [isAuthenticated, setIsAuthenticated] = useState<boolean>();
  useEffect(() => {
    if (!isSignedWithContract(order)) return;
    AUTHENTICATION[side](order).then(
      answer => setIsAuthenticated(!!answer),
      () => undefined,
    );
  }, [side, order]);
  return isAuthenticated;
}

/** Turns the details of an order into a list row, which is what `OrderCard` shows. */
const listed = ({ basic, construction, ...order }: OrderDetail): OrderListItem => ({
  ...order,
  customerName: basic?.partyBName,
  ...pick((construction ?? {}) as OrderListItem, ['provinceName', 'cityName', 'districtName']),
});

/** Shows the most important data of an order, and a warning if there is one. */
export function OrderHeader({ order, side }: OrderHeaderProps) {
  const banner = orderBanner(side, order, useAuthentication(side, order));
  return (
    <View>
      {!!banner && <WarningBar>{banner}</WarningBar>}
      <OrderCard
        dataSource={listed(order)}
        type={side}
        pageSource="orderDetail"
        headerImg={isIntermediary(order) ? 'rectangle_yellow_full' : 'rectangle_blue_full'}
        tips={progressTip(order)}
      />
    </View>
  );
}
