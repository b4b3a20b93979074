import type { SiteDevice } from './SiteDevice';

/** Who provides the vehicles: our platform, the merchant, or the customer. */
export type Carrier = 'PLATFORM' | 'TENANT' | 'CUSTOMER';

/** What users enter for a vehicle. */
export interface VehicleEntry {
  transportNumber: string;
  driverName?: string;
  driverPhone: string;
  urgentPhone?: string;
  /** The expected time of arrival. Once the vehicle has arrived, the actual one. */
  preTime?: string;
}

/** A vehicle that carries machines of a notice. */
export interface LogisticsVehicle extends VehicleEntry {
  logisticsId: string;
  logisticsMethod: Carrier;
}

/** A vehicle with the machines that it brought. */
export interface LoadedVehicle extends LogisticsVehicle {
  serviceDevices: SiteDevice[];
}

/** Identifies the entry notice or exit notice that a vehicle belongs to. */
export interface NoticeKey {
  fulfillId: string;
  fulfillType: 'ENTER_NOTICE' | 'EXIT_NOTICE';
}

declare module '@/api/Calls' {
  interface Calls {
    'logistics.list': (query: NoticeKey & { enterNoticeId?: string }) => LogisticsVehicle[];
    'logistics.add': (form: VehicleEntry & NoticeKey & { logisticsMethod: Carrier }) => void;
    'logistics.del': (form: { logisticsId: string }) => void;
    /** `newLogisticsId`: another vehicle of the platform takes over the machines. */
    'enterNotice.saveLogistics': (
      form: Partial<VehicleEntry> &
        NoticeKey & { logisticsId: string; logisticsMethod: Carrier; newLogisticsId?: string },
    ) => void;
  }
}
