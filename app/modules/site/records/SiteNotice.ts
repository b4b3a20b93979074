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

/** What entry and exit notices have in common. They ask a merchant to bring or fetch the machines of an application. */
export interface SiteNotice extends Pick<SiteApply, SharedField> {
  tenantId: string;
  tenantCode: string;
  tenantName: string;
  tenantOrderId?: string;
  tenantOrderCode?: string;
  merchantsBdName: string;
  logisticsMethod?: Carrier;
  logisticsMethodDesc?: string;
  /** False until the platform has named a vehicle. */
  hasPlatformLogisticsInfo: boolean;
}
