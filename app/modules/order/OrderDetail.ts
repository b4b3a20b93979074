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
  /** Of the BD who looks after the order. */
  regionId?: string;
  status?: string;
  unionSearch?: string;
}

/** One side of an order as the contract names it. */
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

/** A is the lessor, B the lessee. */
export interface OrderParties extends Party<'partyA'>, Party<'partyB'> {
  /** Whom to ask for on the site. */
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

/** What lists say by these names an open order says in `basic` and `construction`. */
type Listed = 'customerName' | 'provinceName' | 'cityName' | 'districtName';

/** An order of a customer or a merchant, or one of a joint venture, with the terms that it was made on. */
export interface OrderDetail
  extends Omit<BusinessOpportunity, keyof OrderRow | 'customerOrderId'>, Omit<OrderRow, Listed> {
  id: string;
  orderCode?: string;
  /** ORDINARY, or TRANSFER_ENTERPRISE where it takes the place of a person's order. */
  orderType?: string;
  cooperationMode?: string;
  businessSubId?: string;
  basic?: OrderParties | null;
  construction?: Partial<BusinessOpportunity> | null;
  orderCustomerInfoVo?: { nature?: string; contractSignerName?: string } | null;

  /** How far an intermediary's pair of orders is: UNSIGN, SIGNING (the lessor has signed), SIGNED. */
  signProgress?: string;
  contractStatus?: string;
  contractCode?: string;
  contractSignDate?: string;
  orderContractsTypeDesc?: string;
  cancelReason?: string;
  orderAttachmentList?: StoredFile[] | null;
  /** With the lessor's electronic seal. */
  eorderAttachmentList?: StoredFile[] | null;
  contractAttachmentList?: StoredFile[] | null;

  transferEnterpriseOrderStatus?: string;
  needTransferEnterpriseOrder?: boolean;
  /** The other order of a person who has become an enterprise's customer. */
  relationCustomerOrderId?: string;
  relationCustomerOrderCode?: string;
  canOperate?: boolean;
  canOperateEnter?: boolean;
  /** How the approval of an early entry stands; joint ventures have other codes, and another name for it. */
  enterApproveStatus?: string;
  entryApproveStatus?: string;

  // Of joint ventures.
  haveSign?: boolean;
  prePayAmount?: number | string;
  expectEndDate?: string;
}
