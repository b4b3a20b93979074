import type { Carrier, VehicleEntry } from '@/modules/site/records/LogisticsVehicle';

/** Asks a merchant to bring machines of an application, or to fetch them. */
export interface SiteNotice {
  id: string;
  applyId: string;
  merchantId: string;
  logisticsMethod: Carrier;
  createTime: string;
}

/** A vehicle that carries machines of a notice. */
export interface Vehicle extends VehicleEntry {
  id: string;
  noticeId: string;
  logisticsMethod: Carrier;
  arriveTime?: string;
}
