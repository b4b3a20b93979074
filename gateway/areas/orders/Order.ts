import type { SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';
import type { OrderContacts } from '@/modules/order/editor/orderRequest';
import type { SignedOrder } from '@/modules/order/signing/paperFields';

/** END: the lease of a joint venture is over. */
export type OrderStatus =
  'WAIT_START_SIGN' | 'WAIT_SIGN' | 'APPROVE_IN' | 'APPROVE_NO_PASS' | 'COMPLETED_SIGN' | 'CANCEL' | 'END';

export type SignMethod = 'ONLINE_SIGN' | 'OFFLINE_SIGN';

/** An order that was signed on paper, as it was uploaded. */
export type SignedPaper = Omit<SignedOrder, 'id' | 'contractId' | 'orderContracts' | 'contractsUploadType'>;

/** An order of a customer or a merchant, or one of a joint venture. */
export interface Order {
  id: string;
  /** The opportunity has the machines, costs and terms that were agreed. */
  opportunityId: string;
  customerId: string;
  salesBdId: string;
  contractId?: string;
  status: OrderStatus;
  signMethod?: SignMethod;
  contacts: OrderContacts;
  authorizers: SiteAuthorizer[];
  createTime: string;
  /** Set once both parties have signed. */
  signDate?: string;
  paper?: SignedPaper;
  cancelReason?: string;
  /** The approval that a person's order needs before machines enter, if an enterprise is to take over the order. */
  entryApproval?: { status: 'WAIT' | 'PASSED' | 'REFUSED'; enterpriseId: string };
}

/** The order of a customer. */
export interface CustomerOrder extends Order {
  /** The person's order that this one replaces. */
  replacedOrderId?: string;
}

/** A merchant's order, for the machines that they supply for a customer's order. */
export interface TenantOrder extends Order {
  subletId: string;
  merchantId: string;
}
