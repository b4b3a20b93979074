import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceFeeEntry } from './DeviceFeeEntry';
import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { DeviceGroup, EntryHandover, HandoverWay, SiteDevice } from './SiteDevice';
import type { VehicleEntry } from './LogisticsVehicle';

/** The details of a device that enters a site. */
export interface EnterDeviceInfo extends SiteDevice, Partial<VehicleEntry> {
  /** When the device left for the site. */
  logisticsCreateTime?: string;
  /** Pictures of its departure. */
  logisticsFiles: FileAttachment[];
  refuseEnterRemarks?: string;
  refuseEnterFiles: FileAttachment[];
  projectName: string;
  projectAddr?: SiteAddress;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  customerId: string;
  customerName: string;
  customerCode: string;
  customerRegionName?: string;
  customerOrderId: string;
  customerOrderCode: string;
  enterApplyCode?: string;
  enterConfirmId?: string;
  enterConfirmCode?: string;
  salesBdName: string;
  deliverBdName?: string;
}

/** What users enter for a device at its handover. */
export interface EnterHandoverEntry extends Partial<
  Pick<
    EntryHandover,
    'enterDeliverRemarks' | 'enterUsageTime' | 'enterDeliverDesc' | 'timeoutReason' | 'enterRemarks'
  >
> {
  serviceDeviceId: string;
  uploadFileModels?: FileAttachment[];
  /** An empty text if fees were entered for the device, otherwise missing. */
  serviceFee?: '';
}

/** Asks the customer to confirm that devices have arrived. */
export interface EnterConfirmRequest {
  enterApplyId: string;
  leaseBeginTime?: string;
  enterDeliverWay?: HandoverWay;
  enterRemarks?: string;
  feeItemList: DeviceFeeEntry[];
  devices: EnterHandoverEntry[];
}

/** Corrects the notes of a handover. */
export type EnterInfoEditRequest = Pick<
  EnterConfirmRequest,
  'leaseBeginTime' | 'enterDeliverWay' | 'enterRemarks' | 'devices'
>;

export interface RefuseEnterRequest {
  serviceDeviceId: string;
  refuseType: string;
  /** The reason in the user's own words, if none of the list fits. */
  refuseEnterRemarks?: string | null;
  refuseEnterDesc?: string;
  uploadFileModels?: FileAttachment[];
  /** The result of the label check. */
  deviceLog?: string;
}

declare module '@/api/Calls' {
  interface Calls {
    'enter.deviceDetail': (query: { serviceDeviceId: string }) => EnterDeviceInfo;
    'enter.refuse': (form: RefuseEnterRequest) => void;
    'enterConfirm.enterConfirmInfo': (form: {
      enterApplyId: string;
      serviceDeviceIds: string[];
    }) => DeviceGroup[];
    'enterConfirm.enterConfirmLaunch': (form: EnterConfirmRequest) => void;
    'enterConfirm.editEnterInfo': (form: EnterInfoEditRequest) => void;
  }
}
