import type { PagedQuery } from '@/api/Calls';
import type { SiteAddress, SitePerson } from '@/modules/component/siteRecord/siteRows';
import type { LogisticsVehicle } from './LogisticsVehicle';

/** What the lists of applies and notices ask for. A missing status stands for all; 0 for no delivery BD. */
export interface SiteQuery extends PagedQuery {
  status?: string;
  condition?: string;
  deliverBdId?: string | number;
}

/** What applies for either direction tell, in lists and by themselves. */
export interface SiteApply {
  code: string;
  statusDesc: string;
  customerId: string;
  customerName: string;
  customerCode: string;
  customerOrderId: string;
  customerOrderCode: string;
  /** TRANSFER_ENTERPRISE where the order takes the place of a person's, whose number is the second. */
  orderType: string;
  relationCustomerOrderCode?: string;
  /** Who leases. */
  partyBName: string;
  cooperationMode: string;
  /** How many machines, under both names. */
  num: number;
  countNum: number;
  /** Where the machines work, or are loaded. */
  deliveryAddress?: SiteAddress;
  projectName: string;
  projectAddr?: SiteAddress;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  firstContactsName: string;
  firstContactsPhone: string;
  otherContacts: SitePerson[];
  regionName?: string;
  salesBdName: string;
  /** Missing until somebody is asked to see to it. */
  deliverBdId?: string;
  deliverBdName?: string;
  dispatchBdName?: string;
  creator: string;
  createTime: string;
  logistics: LogisticsVehicle[];
  logisticsAmount?: number;
  /** How many merchants were given a notice. */
  noticeTenantNum: number;
}
