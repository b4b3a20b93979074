import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';

/** END: the lease of a joint venture is over. */
export type OrderStatus =
  'WAIT_START_SIGN' | 'WAIT_SIGN' | 'APPROVE_IN' | 'APPROVE_NO_PASS' | 'COMPLETED_SIGN' | 'CANCEL' | 'END';

export type SignMethod = 'ONLINE_SIGN' | 'OFFLINE_SIGN';

/** A signature on paper, as it was uploaded. */
export interface SignedPaper {
  orderContractsType?: string;
  orderAttachmentList: FileAttachment[];
  signDate: string;
  contracts?: FileAttachment[];
  contractSignDate?: string;
  /** The framework contract is signed along with the order. */
  signContract?: boolean;
}

/** Who can be reached about an order. Which of them there are depends on its sides. */
export interface OrderContacts {
  partyAContacts?: string;
  partyAPhone?: string;
  partyBContacts?: string;
  partyBPhone?: string;
  partyBContactName?: string;
  partyBContactPhone?: string;
  customerContactName?: string;
  customerContactPhone?: string;
}

/** An order of a customer or a merchant, or one of a joint venture. */
export interface Order {
  id: string;
  /** Where machines, costs and terms were agreed. */
  opportunityId: string;
  customerId: string;
  salesBdId: string;
  contractId?: string;
  status: OrderStatus;
  signMethod?: SignMethod;
  contacts: OrderContacts;
  authorizers: SiteAuthorizer[];
  createTime: string;
  /** Set once both have signed. */
  signDate?: string;
  paper?: SignedPaper;
  cancelReason?: string;
  /** Before a person's order has become that of an enterprise, machines enter only if this is approved. */
  entryApproval?: { status: 'WAIT' | 'PASSED' | 'REFUSED'; enterpriseId: string };
}

/** The order of a customer. */
export interface CustomerOrder extends Order {
  /** The order of a person whose place this one takes. */
  replacedOrderId?: string;
}

/** What a merchant lets for a customer's order. */
export interface TenantOrder extends Order {
  subletId: string;
  merchantId: string;
}
