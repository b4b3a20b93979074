import { useRef, useState } from 'react';
import { api } from '@/api/api';
import type { FulfillmentRecord } from '@/modules/component/order/fulfillment';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import { BusinessWebView } from '@/kit/webPages/BusinessWebView';
import { type SideName, sideOf } from '@/modules/component/party/PARTIES';
import { pagePath } from '@/services/webPages/pageAddress';
import { DevicesOfOrder, devicesOf } from '../fulfillment/DevicesOfOrder';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { isIntermediary, isSigned, isVoid } from '../orderState';
import { orderActions } from './orderActions';
import { OrderHeader } from './OrderHeader';
import { orderProfile } from './orderProfile';
import { signedFiles } from './signedFiles';
import { termsTabs } from './termsTabs';

declare module '@/services/screens' {
  interface Screens {
    OrderDetails: {
      id?: string;
      /** "customer"; anything else is a merchant's order. */
      orderType?: string;
      /** The id is that of the merchant's part of the opportunity, not of the order itself. */
      useBusinessSubId?: boolean;
    };
  }
}

interface OpenedOrder extends OrderDetail {
  /** The machines that were loaded when the order was opened. If there are any, their tab is shown first. */
  machines?: FulfillmentRecord[];
}

const MACHINES = '履约设备';

const tabsOf =
  (side: SideName) =>
  (order: OpenedOrder): PageTab[] => {
    const { id, tenantId, machines } = order;
    return [
      { name: '主体信息', page: <RecordSections sections={orderProfile(order, side)} /> },
      { name: MACHINES, page: <DevicesOfOrder id={id} side={side} tenantId={tenantId} loaded={machines} /> },
      { name: '费用单', page: <BusinessWebView uri={pagePath`/fee/list/${side}/${id}`} /> },
      ...termsTabs(order, side),
    ];
  };

const hasAllSigned = (order: OrderDetail) =>
  isIntermediary(order) ? order.signProgress === 'SIGNED' : isSigned(order);

const files = signedFiles(hasAllSigned, ({ orderAttachmentList }) =>
  $navigate('PdfAndImageView', { value: orderAttachmentList ?? [] }),
);

/** Shows the order of a customer or a merchant, with its actions. */
export function OrderDetails() {
  const { id, orderType } = useParams<'OrderDetails'>();
  const side = sideOf(orderType);
  return <OrderOfSide key={`${side} ${id}`} side={side} />;
}

function OrderOfSide({ side }: { side: SideName }) {
  const { useBusinessSubId } = useParams<'OrderDetails'>();
  const { showShareModel } = useShareModel();
  const [actions] = useState(() => orderActions(side, params => showShareModel({ params })));

  const isOpen = useRef(false);
  /** Loads the machines when the order is opened. If this fails, the order is shown without them. */
  const firstMachines = async (id: string) => {
    const machines = isOpen.current ? [] : await devicesOf(side, id).catch(() => []);
    return machines.length > 0 ? machines : undefined;
  };
  const load = async (id: string): Promise<OpenedOrder> => {
    const bySub = side === 'tenant' && useBusinessSubId;
    const order = bySub ? api.order.tenantOrderDetails({ businessSubId: id }) : ORDER_SIDES[side].load(id);
    const orderId = bySub ? order.then(opened => opened.id) : id;
    const [record, machines] = await Promise.all([order, firstMachines(await orderId)]);
    isOpen.current = true;
    return { ...record, machines };
  };
  return (
    <DetailScreen
      title="订单详情"
      load={load}
      actions={order => [...(isVoid(order) ? [] : actions), ...files]}
      header={order => <OrderHeader order={order} side={side} />}
      tabs={tabsOf(side)}
      initialTab={({ machines }) => machines && MACHINES}
    />
  );
}
