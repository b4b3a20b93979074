import type { SiteApplyBase } from './SiteApply';
import type { Carrier } from './LogisticsVehicle';

/** What entry and exit notices have in common. They ask a merchant to bring or fetch the machines of an application. */
export interface SiteNotice extends SiteApplyBase {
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
