import { pick } from 'es-toolkit';
import type { SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';
import type { ValuesOf } from '@/form/fieldTypes';
import type { SignMethod } from '@/modules/component/order/signMethods';
import type { OrderParties, OrderDetail } from '../OrderDetail';
import { isIntermediary } from '../orderState';
import type { CustomerAuthResult } from './customerRefused';
import type { OrderCreateParams, OrderDraft } from './OrderDraft';
import { type orderFields, isForPerson } from './orderFields';

declare module '@/api/Calls' {
  interface Calls {
    'order.customerOrderAdd': (order: NewOrder) => OrderCreateReply | undefined;
    'order.addPersonalToEnterprise': (
      order: NewOrder & { sourceCustomerOrderId: string; customerId: string },
    ) => OrderCreateReply | undefined;
    'order.customerOrderUpdate': (order: NewOrder & { id: string }) => void;
    'order.tenantOrderAdd': (order: NewTenantOrder) => OrderCreateReply | undefined;
    'order.tenantOrderUpdate': (order: NewTenantOrder & { id: string }) => void;
    'leagueOrder.createOrder': (order: NewOrder & { id?: string }) => string | CustomerAuthResult;
    'leagueOrder.updateOrder': (order: NewOrder & { id: string }) => CustomerAuthResult | undefined;
  }
}

/** The contacts of an order. Which ones it has depends on its two parties. */
export type OrderContacts = Pick<
  OrderParties,
  | 'partyAContacts'
  | 'partyAPhone'
  | 'partyBContacts'
  | 'partyBPhone'
  | 'partyBContactName'
  | 'partyBContactPhone'
  | 'customerContactName'
  | 'customerContactPhone'
>;

interface NewOrder extends OrderContacts {
  businessId: string;
  contractId?: string;
  signMethod?: SignMethod;
  authorizers?: SiteAuthorizer[];
}

interface NewTenantOrder {
  /** The id of the part of the opportunity that the merchant supplies. */
  businessSubId: string;
  signMethod?: SignMethod;
  basic: OrderContacts & { contractId?: string; contractCode?: string };
}

/** All fields of the requests above. Each kind of order uses only some of them. */
export type OrderRequest = Partial<
  NewOrder & NewTenantOrder & { sourceCustomerOrderId: string; customerId: string }
>;

/** The data of a new order, or why it wasn't created. */
export interface OrderCreateReply extends CustomerAuthResult {
  orderId?: string;
  orderCode?: string;
  contractCode?: string;
  partyAName?: string;
  partyBName?: string;
  autoStartSign?: boolean;
  /** Why the signing wasn't started automatically. */
  autoStartSignFailMsg?: string;
}

/** Builds the request that saves an order. The server takes the machines and terms from the opportunity. */
export function orderRequest(
  draft: OrderDraft,
  params: OrderCreateParams,
  values: ValuesOf<ReturnType<typeof orderFields>>,
): OrderRequest {
  const { side, terms, contract } = draft;
  const { businessId, transferEnterpriseOrderData: transfer } = params;
  const signMethod = params.signMethod ?? undefined;
  const contractId = contract?.contractId;
  const lessor = ['partyAContacts', 'partyAPhone'] as const;
  const lessee = ['partyBContacts', 'partyBPhone'] as const;

  if (side === 'tenant') {
    const basic = {
      ...pick(values, [...lessor, ...lessee]),
      ...(isForPerson(draft)
        ? pick(values, ['customerContactName', 'customerContactPhone'])
        : pick(values, ['partyBContactName', 'partyBContactPhone'])),
      contractId,
      contractCode: contract?.contractCode,
    };
    // `terms` is the part that the merchant supplies, or the order that is changed.
    return { basic, businessSubId: terms.id, signMethod };
  }

  const people = { ...pick(values, lessor), authorizers: values.authorizers ?? undefined };
  if (side === 'league') return { businessId, contractId, ...people };
  return {
    businessId,
    contractId,
    signMethod,
    ...people,
    ...(isIntermediary(terms as OrderDetail) && pick(values, lessee)),
    ...(transfer?.need && pick(transfer, ['sourceCustomerOrderId', 'customerId'])),
  };
}

/** The `costId`s of the freight to the site and back. */
const FREIGHT = ['3', '5'];

interface Cost {
  costId?: string;
  undertakeObjectCode?: string;
  money?: number;
}

/** If the lessee collects the machines, the merchant pays no freight. */
export const withoutFreight = <Row extends Cost>(costs: readonly Row[], deliveryMethod?: string): Row[] =>
  costs.map(cost =>
    deliveryMethod === 'LESSEE' &&
    cost.undertakeObjectCode === 'PARTY_B' &&
    FREIGHT.includes(String(cost.costId))
      ? { ...cost, money: 0 }
      : cost,
  );
