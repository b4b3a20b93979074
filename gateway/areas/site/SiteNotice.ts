import type { Carrier, VehicleEntry } from '@/modules/site/records/LogisticsVehicle';

/** The dispatcher has told a merchant to bring machines of an apply, or to fetch them. */
export interface SiteNotice {
  id: string;
  applyId: string;
  merchantId: string;
  logisticsMethod: Carrier;
  createTime: string;
}

/** A vehicle that is to carry machines of a notice, or has. */
export interface Vehicle extends VehicleEntry {
  id: string;
  noticeId: string;
  logisticsMethod: Carrier;
  arriveTime?: string;
}
