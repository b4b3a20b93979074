import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { BoundDevice, QrScanResult } from '@/modules/component/device/deviceLabel';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { SiteDevice } from './SiteDevice';
import type { Carrier, LogisticsVehicle, VehicleEntry } from './LogisticsVehicle';

/** Something that a model has to offer, such as its working height. */
export interface NeededParameter {
  deviceParamName: string;
  deviceParamValue: string;
  unitName?: string;
  dataType?: string;
}

/** Machines of one kind that a merchant is to bring. */
export interface EnterNoticeDevice {
  enterNoticeDeviceId: string;
  enterNoticeId: string;
  deviceName: string;
  num?: number;
  sendNum?: number;
  /** The places that are still free; each machine takes one. */
  serviceDeviceId: string[];
  /** How a machine may be named. With one way only there is nothing to choose. */
  deviceInputMethods: string[];
  deviceLeasingTags: string[];
  leasingModel: string;
  deviceCategoryId: string;
  deviceParameters: NeededParameter[];
}

/** Whose machine it is and where it was last seen. */
export type DeviceOrigin = Pick<
  BoundDevice,
  'lat' | 'lng' | 'merchantId' | 'merchantName' | 'warehouseAddress' | 'warehouseId' | 'warehouseName'
>;

/** A machine that is loaded for a place of a line. */
export interface LoadedDevice {
  serviceDeviceId: string;
  enterNoticeDeviceId?: string;
  enterNoticeId: string;
  tenantId: string;
  serialNumber: string;
  operators: DeviceOperator[];
  enterDeviceRemarks?: string;
  uploadFileModels?: FileAttachment[];
  deviceCategoryId?: string;
  /** The rest is known of a scanned device only. */
  qrCode?: string;
  deviceFullName?: string;
  deviceStatus?: string | null;
  deviceId?: string | null;
  boundData?: BoundDevice;
  scaQrcodeDate?: QrScanResult['qrcode'];
  deviceInstanceSimpleLog?: DeviceOrigin;
}

/** Machines leave for the site on one vehicle: one that is known, or one that is entered. */
interface EnterDeviceConfirmRequest extends Partial<VehicleEntry> {
  enterNoticeId: string;
  fulfillId: string;
  fulfillType: 'ENTER_NOTICE';
  logisticsMethod: Carrier;
  logisticsId?: string;
  serviceDevices: LoadedDevice[];
}

/** Asks whether a scanned machine is what the line needs. */
export interface PreAddCheckRequest {
  enterNoticeId: string;
  requiredDeviceParameters: NeededParameter[];
  requiredDeviceCategoryId: string;
  serviceDevice: {
    tenantId: string;
    deviceId: string;
    deviceCategoryId?: string;
    qrCode: string;
    deviceNoType?: string;
    serialNumber: string;
    deviceFullName: string;
    deviceStatus: string;
    deviceParameters: NeededParameter[];
  };
}

/** A machine that has left. Its numbers and its pictures come under different names. */
export interface DepartedDevice extends SiteDevice {
  deviceCode?: string;
  deviceNumber?: string;
  uploadFileModels?: FileAttachment[];
}

/** A line as one departed vehicle has it. */
interface VehicleLine extends EnterNoticeDevice {
  remainNum?: number;
  remainServiceDeviceIds: string[];
  /** What the vehicle carries of the line. */
  serviceDevices: DepartedDevice[];
}

declare module '@/api/Calls' {
  interface Calls {
    'enterNotice.getPreInfo': (query: { enterNoticeId: string }) => EnterNoticeDevice[];
    'enterNotice.enterDeviceConfirm': (form: EnterDeviceConfirmRequest) => void;
    'enter.preAddCheck': (form: PreAddCheckRequest) => void;
    'enterNotice.editLogisticsInfo': (query: {
      logisticsId: string;
      enterNoticeId: string;
    }) => LogisticsVehicle & { serviceDevices: VehicleLine[] };
    'enterNotice.addDevice': (form: {
      enterNoticeId: string;
      logisticsId: string;
      serviceDevices: LoadedDevice[];
    }) => void;
    'enterNotice.updateDevice': (form: LoadedDevice) => void;
    /** The number alone is corrected, on the site. */
    'enter.editDevice': (form: { serviceDeviceId: string; serialNumber: string; simpleEdit: true }) => void;
  }
}
