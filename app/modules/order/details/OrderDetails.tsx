import { useState } from 'react';
import { api } from '@/api/api';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import type { PageTab } from '@/modules/component/screen/PageTabs';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { useParams } from '@/modules/component/screen/useParams';
import { useShareModel } from '@/modules/component/share/ViewShareModelProvider';
import { BusinessWebView } from '@/modules/component/webPages/BusinessWebView';
import { type SideName, sideOf } from '@/modules/component/party/PARTIES';
import { pagePath } from '@/services/webPages/pageAddress';
import { DevicesOfOrder, devicesOf } from '../fulfilment/DevicesOfOrder';
import type { OrderRecord } from '../OrderRecord';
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
      /** The id is that of what the merchant supplies, not of the order itself. */
      useBusinessSubId?: boolean;
    };
  }
}

interface OpenedOrder extends OrderRecord {
  /** Whether machines are on their way or on the site. */
  hasDevices: boolean;
}

/** Decides which page shows first; without an answer the order shows all the same. */
const hasDevices = async (side: SideName, id: string) =>
  (await devicesOf(side, id).catch(() => [])).length > 0;

const DEVICES = '履约设备';

const tabsOf =
  (side: SideName) =>
  (order: OpenedOrder): PageTab[] => {
    const { id, tenantId } = order;
    return [
      { name: '主体信息', page: <RecordSections sections={orderProfile(order, side)} /> },
      { name: DEVICES, page: <DevicesOfOrder id={id} side={side} tenantId={tenantId} /> },
      { name: '费用单', page: <BusinessWebView uri={pagePath`/fee/list/${side}/${id}`} /> },
      ...termsTabs(order, side),
    ];
  };

const hasAllSigned = (order: OrderRecord) =>
  isIntermediary(order) ? order.signProgress === 'SIGNED' : isSigned(order);

const files = signedFiles(hasAllSigned, ({ orderAttachmentList }) =>
  $navigate('PdfAndImageView', { value: orderAttachmentList ?? [] }),
);

/** One order of a customer or a merchant, and everything that can be done with it. */
export function OrderDetails() {
  const { id, orderType } = useParams<'OrderDetails'>();
  const side = sideOf(orderType);
  return <Opened key={`${side} ${id}`} side={side} />;
}

function Opened({ side }: { side: SideName }) {
  const { useBusinessSubId } = useParams<'OrderDetails'>();
  const { showShareModel } = useShareModel();
  const [actions] = useState(() => orderActions(side, params => showShareModel({ params })));

  const load = async (id: string): Promise<OpenedOrder> => {
    if (side === 'tenant' && useBusinessSubId) {
      const order = await api.order.tenantOrderDetails<OrderRecord>({ businessSubId: id });
      return { ...order, hasDevices: await hasDevices(side, order.id) };
    }
    const [order, devices] = await Promise.all([ORDER_SIDES[side].load(id), hasDevices(side, id)]);
    return { ...order, hasDevices: devices };
  };
  return (
    <DetailScreen<OpenedOrder>
      title="订单详情"
      load={load}
      actions={order => [...(isVoid(order) ? [] : actions), ...files]}
      header={order => <OrderHeader order={order} side={side} />}
      tabs={tabsOf(side)}
      initialTab={({ hasDevices }) => (hasDevices ? DEVICES : undefined)}
    />
  );
}
