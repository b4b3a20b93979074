import { sideOf } from '@/modules/component/party/PARTIES';
import { DevicesOfOrder } from './DevicesOfOrder';

interface LeagueFulfillmentListProps {
  id: string;
  /** "customer"; anything else is a merchant's order. */
  orderType?: string;
  tenantId?: string;
}

/** Lists the machines of a joint venture's order. */
export const LeagueFulfillmentList = ({ id, orderType, tenantId }: LeagueFulfillmentListProps) => (
  <DevicesOfOrder league id={id} side={sideOf(orderType)} tenantId={tenantId} />
);
