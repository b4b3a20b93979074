import { api } from '@/api/api';
import { PARTIES, type SideName } from '@/modules/component/party/PARTIES';
import { Authority } from '@/stores/Authority';
import type { OrderDetail } from './OrderDetail';

/** Whose order it is. A joint venture's is one of a customer, kept by another server. */
export type OrderKind = SideName | 'league';

/** What differs between the sides of an order wherever it is shown. Each step of its way has such a table, too. */
interface Side {
  /** As the screens of orders are told it. */
  orderType: SideName;
  word: string;
  /** Who the operator makes the order with; the lessor is party A. */
  party: 'partyA' | 'partyB';
  details: 'OrderDetails' | 'LeagueOrderDetails';
  load: (id: string) => Promise<OrderDetail>;
  /** What the server calls the documents. */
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

/** The permissions that ordinary orders take, by their side. */
export const ORDER_CODES = { customer: Authority.customerOrder, tenant: Authority.merchantOrder };
