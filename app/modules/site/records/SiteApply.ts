import type { PagedQuery } from '@/api/Calls';
import type { SiteAddress, SitePerson } from '@/modules/component/siteRecord/siteRows';
import type { LogisticsVehicle } from './LogisticsVehicle';

/** The filters of the lists. The status ALL stands for any, the `deliverBdId` 0 for records without a delivery BD. */
export interface SiteQuery extends PagedQuery {
  status?: string;
  condition?: string;
  deliverBdId?: string | number;
}

/** What applications and the notices to merchants have in common. */
export interface SiteApplyBase {
  code: string;
  statusDesc: string;
  customerId: string;
  customerName: string;
  customerOrderId: string;
  customerOrderCode: string;
  /** TRANSFER_ENTERPRISE if the order replaces the one of a private person, `relationCustomerOrderCode`. */
  orderType: string;
  relationCustomerOrderCode?: string;
  cooperationMode: string;
  /** The number of machines. */
  num: number;
  /** Where the machines work, or are loaded. */
  deliveryAddress?: SiteAddress;
  projectName: string;
  projectAddr?: SiteAddress;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  firstContactsName: string;
  firstContactsPhone: string;
  regionName?: string;
  salesBdName: string;
  /** Missing until a delivery BD is assigned. */
  deliverBdId?: string;
  deliverBdName?: string;
  creator: string;
  createTime: string;
  logistics: LogisticsVehicle[];
  logisticsAmount?: number;
}

/** What entry applications and exit applications have in common, in lists and in their details. */
export interface SiteApply extends SiteApplyBase {
  customerCode: string;
  /** The name of the lessee. */
  partyBName: string;
  /** The same as `num`. */
  countNum: number;
  otherContacts: SitePerson[];
  dispatchBdName?: string;
  /** How many merchants were given a notice. */
  noticeTenantNum: number;
}
