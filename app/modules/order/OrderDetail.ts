import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { LeagueOrderItem } from '@/modules/component/order/leagueOrder';
import type { OrderListItem } from '@/modules/component/order/orderRecord';
import type { StoredFile } from '@/services/documents/StoredFile';

declare module '@/api/Calls' {
  interface Calls {
    'order.customerOrderPage': (
      query: OrderListQuery & { customerId?: string; salesBdId?: string },
    ) => PagedResult<OrderRow>;
    'order.tenantOrderPage': (query: OrderListQuery & { merchantsBdId?: string }) => PagedResult<OrderRow>;
    'order.tenantOrder': (query: PagedQuery & { tenantId: string }) => PagedResult<OrderRow>;
    'leagueOrder.leagueOrderPage': (query: OrderListQuery & { salesBdId?: string }) => PagedResult<OrderRow>;
    'order.customerOrderDetails': (query: { id: string }) => OrderDetail;
    'order.tenantOrderDetails': (query: { id?: string; businessSubId?: string }) => OrderDetail;
    'leagueOrder.leagueOrderDetail': (query: { orderId: string }) => OrderDetail;
  }
}

interface OrderListQuery extends PagedQuery {
  /** The region of the BD who looks after the order. */
  regionId?: string;
  status?: string;
  unionSearch?: string;
}

/** The data of one party of an order, as it is in the contract. */
type Party<Side extends 'partyA' | 'partyB'> = {
  [
    Field in
      | 'Id'
      | 'Name'
      | 'Nature'
      | 'UnifiedSocialCreditCode'
      | 'LegalPerson'
      | 'Address'
      | 'SignerName'
      | 'SignerIdNumber'
      | 'SignerPhone'
      | 'Contacts'
      | 'Phone' as `${Side}${Field}`
  ]?: string;
};

/** The parties of an order: A is the lessor, B the lessee. */
export interface OrderParties extends Party<'partyA'>, Party<'partyB'> {
  /** The contact person on the site. */
  partyBContactName?: string;
  partyBContactPhone?: string;
  customerContactName?: string;
  customerContactPhone?: string;
  authorizers?: SiteAuthorizer[] | null;
}

/** An order in a list. */
export interface OrderRow extends OrderListItem, LeagueOrderItem {
  id: string;
  cooperationMode?: string;
}

/** Fields that only list rows have. The details of an order have the same data in `basic` and `construction`. */
type Listed = 'customerName' | 'provinceName' | 'cityName' | 'districtName';

/** The details of an order, including the agreed terms. It may belong to a customer, a merchant or a joint venture. */
export interface OrderDetail
  extends Omit<BusinessOpportunity, keyof OrderRow | 'customerOrderId'>, Omit<OrderRow, Listed> {
  id: string;
  orderCode?: string;
  /** ORDINARY, or TRANSFER_ENTERPRISE if an enterprise has taken the order over from a person. */
  orderType?: string;
  cooperationMode?: string;
  businessSubId?: string;
  basic?: OrderParties | null;
  construction?: Partial<BusinessOpportunity> | null;
  orderCustomerInfoVo?: { nature?: string; contractSignerName?: string } | null;

  /** In intermediary mode, how far the signing is: UNSIGN, SIGNING (only the lessor has signed), or SIGNED. */
  signProgress?: string;
  contractStatus?: string;
  contractCode?: string;
  contractSignDate?: string;
  orderContractsTypeDesc?: string;
  cancelReason?: string;
  orderAttachmentList?: StoredFile[] | null;
  /** The files with the lessor's electronic seal. */
  eorderAttachmentList?: StoredFile[] | null;
  contractAttachmentList?: StoredFile[] | null;

  transferEnterpriseOrderStatus?: string;
  needTransferEnterpriseOrder?: boolean;
  /** If an enterprise has taken over a person's order, each of the two orders has the id of the other one here. */
  relationCustomerOrderId?: string;
  relationCustomerOrderCode?: string;
  canOperate?: boolean;
  canOperateEnter?: boolean;
  /** The state of the approval for an early entry. Joint ventures use the second field, with codes of their own. */
  enterApproveStatus?: string;
  entryApproveStatus?: string;

  // Only joint ventures have these.
  haveSign?: boolean;
  prePayAmount?: number | string;
  expectEndDate?: string;
}
