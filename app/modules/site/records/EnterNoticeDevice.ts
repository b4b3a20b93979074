import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { BoundDevice, QrScanResult } from '@/modules/component/device/deviceLabel';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { SiteDevice } from './SiteDevice';
import type { Carrier, LogisticsVehicle, VehicleEntry } from './LogisticsVehicle';

/** A requirement for the model of a machine, such as its working height. */
export interface NeededParameter {
  deviceParamName: string;
  deviceParamValue: string;
  unitName?: string;
  dataType?: string;
}

/** One line of an entry notice: the machines of one model that the merchant is to bring. */
export interface EnterNoticeDevice {
  enterNoticeDeviceId: string;
  enterNoticeId: string;
  deviceName: string;
  num?: number;
  sendNum?: number;
  /** The ids of the line's machines that are still awaited. Each loaded machine takes one. */
  serviceDeviceId: string[];
  /** The ways to identify a machine: by its label or by its number. If there's only one, the user isn't asked. */
  deviceInputMethods: string[];
  deviceLeasingTags: string[];
  leasingModel: string;
  deviceCategoryId: string;
  deviceParameters: NeededParameter[];
}

/** The merchant who owns the machine, and where it was last seen. */
export type DeviceOrigin = Pick<
  BoundDevice,
  'lat' | 'lng' | 'merchantId' | 'merchantName' | 'warehouseAddress' | 'warehouseId' | 'warehouseName'
>;

/** A machine that is loaded for a line of the notice. */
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
  /** This and all following fields exist only for scanned devices. */
  qrCode?: string;
  deviceFullName?: string;
  deviceStatus?: string | null;
  deviceId?: string | null;
  boundData?: BoundDevice;
  scaQrcodeDate?: QrScanResult['qrcode'];
  deviceInstanceSimpleLog?: DeviceOrigin;
}

/** Reports that machines have left on a vehicle: a stored one (`logisticsId`), or one that was entered. */
interface EnterDeviceConfirmRequest extends Partial<VehicleEntry> {
  enterNoticeId: string;
  fulfillId: string;
  fulfillType: 'ENTER_NOTICE';
  logisticsMethod: Carrier;
  logisticsId?: string;
  serviceDevices: LoadedDevice[];
}

/** Asks the server whether a scanned machine fits its line. */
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

/** A machine that has left. The server returns its number and its pictures under different names. */
export interface DepartedDevice extends SiteDevice {
  deviceCode?: string;
  deviceNumber?: string;
  uploadFileModels?: FileAttachment[];
}

/** A line of the notice, with what one departed vehicle carries of it. */
interface VehicleLine extends EnterNoticeDevice {
  remainNum?: number;
  remainServiceDeviceIds: string[];
  /** The machines of this line on the vehicle. */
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
    /** Corrects only the number of a machine, on the site. */
    'enter.editDevice': (form: { serviceDeviceId: string; serialNumber: string; simpleEdit: true }) => void;
  }
}
