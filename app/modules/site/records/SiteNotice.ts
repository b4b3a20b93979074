import type { SiteApply } from './SiteApply';
import type { Carrier } from './LogisticsVehicle';

type SharedField =
  | 'code'
  | 'statusDesc'
  | 'customerId'
  | 'customerName'
  | 'customerOrderId'
  | 'customerOrderCode'
  | 'orderType'
  | 'relationCustomerOrderCode'
  | 'cooperationMode'
  | 'num'
  | 'deliveryAddress'
  | 'projectName'
  | 'projectAddr'
  | 'provinceName'
  | 'cityName'
  | 'districtName'
  | 'firstContactsName'
  | 'firstContactsPhone'
  | 'salesBdName'
  | 'deliverBdId'
  | 'deliverBdName'
  | 'regionName'
  | 'creator'
  | 'createTime'
  | 'logistics'
  | 'logisticsAmount';

/** What notices for either direction tell: a merchant is to bring machines of an apply, or to fetch them. */
export interface SiteNotice extends Pick<SiteApply, SharedField> {
  tenantId: string;
  tenantCode: string;
  tenantName: string;
  tenantOrderId?: string;
  tenantOrderCode?: string;
  merchantsBdName: string;
  logisticsMethod?: Carrier;
  logisticsMethodDesc?: string;
  /** False while the platform has named no vehicle. */
  hasPlatformLogisticsInfo: boolean;
}
