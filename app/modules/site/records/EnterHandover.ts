import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceFeeEntry } from './DeviceFeeEntry';
import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { DeviceGroup, EntryHandover, HandoverWay, SiteDevice } from './SiteDevice';
import type { VehicleEntry } from './LogisticsVehicle';

/** One device on its way onto a site, with all that became of it. */
export interface EnterDeviceInfo extends SiteDevice, Partial<VehicleEntry> {
  /** When it left. */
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

/** What is entered of a device when it is handed over. */
export interface EnterHandoverEntry extends Partial<
  Pick<
    EntryHandover,
    'enterDeliverRemarks' | 'enterUsageTime' | 'enterDeliverDesc' | 'timeoutReason' | 'enterRemarks'
  >
> {
  serviceDeviceId: string;
  uploadFileModels?: FileAttachment[];
  /** Empty where fees were entered for the device; otherwise it is missing. */
  serviceFee?: '';
}

/** The customer is asked to confirm that devices have come. */
export interface EnterConfirmRequest {
  enterApplyId: string;
  leaseBeginTime?: string;
  enterDeliverWay?: HandoverWay;
  enterRemarks?: string;
  feeItemList: DeviceFeeEntry[];
  devices: EnterHandoverEntry[];
}

/** What was noted at the handover, put right. */
export type EnterInfoEditRequest = Pick<
  EnterConfirmRequest,
  'leaseBeginTime' | 'enterDeliverWay' | 'enterRemarks' | 'devices'
>;

export interface RefuseEnterRequest {
  serviceDeviceId: string;
  refuseType: string;
  /** The reason in words, where none of the list fits. */
  refuseEnterRemarks?: string | null;
  refuseEnterDesc?: string;
  uploadFileModels?: FileAttachment[];
  /** What the check of its label said. */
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
