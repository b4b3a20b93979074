import { api } from '@/api/api';
import { PARTIES, type SideName } from '@/modules/component/party/PARTIES';
import { Authority } from '@/stores/Authority';
import type { OrderDetail } from './OrderDetail';

/** The kind of an order. The order of a joint venture is also a customer's, but another server stores it. */
export type OrderKind = SideName | 'league';

/** What differs between the kinds of orders on all screens. Some screens have a similar table of their own. */
interface Side {
  /** The `orderType` that is passed to the order screens. */
  orderType: SideName;
  word: string;
  /** The party that we make the order with. Party A is the lessor. */
  party: 'partyA' | 'partyB';
  details: 'OrderDetails' | 'LeagueOrderDetails';
  load: (id: string) => Promise<OrderDetail>;
  /** The server's names for the templates of the documents. */
  templates: { contract: string; order: string };
}

const customer: Side = {
  orderType: 'customer',
  word: PARTIES.customer.word,
  party: 'partyB',
  details: 'OrderDetails',
  load: id => api.order.customerOrderDetails({ id }),
  templates: { contract: 'CUSTOMER_CONTRACT', order: 'CUSTOMER_ORDER' },
};

export const ORDER_SIDES: Record<OrderKind, Side> = {
  customer,
  tenant: {
    orderType: 'tenant',
    word: PARTIES.tenant.word,
    party: 'partyA',
    details: 'OrderDetails',
    load: id => api.order.tenantOrderDetails({ id }),
    templates: { contract: 'TENANT_CONTRACT', order: 'TENANT_ORDER' },
  },
  league: {
    ...customer,
    details: 'LeagueOrderDetails',
    load: id => api.leagueOrder.leagueOrderDetail({ orderId: id }),
  },
};

/** The permissions for the orders of customers, and for those of merchants. */
export const ORDER_CODES = { customer: Authority.customerOrder, tenant: Authority.merchantOrder };
