import type { FileAttachment } from '@/form/attachments/FileAttachment';

declare module '@/api/Calls' {
  interface Calls {
    'common.qrCode.scan': (query: {
      qrcodeContent: string;
      lat: number;
      lng: number;
      scene: string;
    }) => QrScanResult;
    'merchantCenter.device.getDeviceInstanceDetail': (query: { id: string }) => DeviceInstanceDetail;
    'merchantCenter.device.updateInstanceStatus': (form: {
      deviceInstanceId: string;
      locationModel: { lat: number; lng: number };
      status: 'ON_LINE' | 'OFF_LINE' | 'UNBIND';
    }) => void;
  }
}

/** The purpose of a scan, which is sent to the server. */
export const QrCodeScene = {
  /** To bind a device to a merchant. */
  MERCHANT_CENTER_SCAN: 'DEFAULT',
  /** When devices enter a site. */
  SERVICE_DEVICE_INTO: 'INTO_FIELD',
  SERVICE_DEVICE_CHECK: 'DEVICE_CHECK',
  SERVICE_DEVICE_RECHECK: 'DEVICE_RECHECK',
} as const;

/**
 * Why a code isn't accepted: the camera has read another kind of code, the digits aren't those of a label, or the
 * server has refused the label.
 */
export type QrCodeError = 'SCAN_RESULT_NOT_SUPPORT' | 'INPUT_NOT_SUPPORT' | 'REQUEST_NOT_SUPPORT';

/** The text in a label's QR code. Its eight digits are also printed under the code. */
export const labelText = (digits: string) => `LQ:D/${digits}`;
export const isDeviceLabel = (text: string) => /^LQ:D\/[0-9]{8}$/.test(text);

/** What the server knows about a label. */
export interface QrScanResult {
  qrcode?: { id: string; qrcodeNo: string };
  /** The device that carries the label, if there is one. */
  boundData?: BoundDevice;
}

export interface BoundDevice {
  id: string;
  status: string;
  statusDesc: string;
  deviceBaseName: string;
  deviceNo: string;
  deviceNoType: 'UNIQUE_NO' | 'CAR_NO';
  merchantId: string;
  merchantName: string;
  warehouseId?: string;
  warehouseName?: string;
  warehouseAddress?: string;
  lat?: number;
  lng?: number;
  deviceBaseDetailVO?: {
    id?: string;
    categoryId: string;
    name?: string;
    images?: FileAttachment[];
    paramInfos?: { name: string; val: string; unit?: string; dataType?: string }[];
  };
}

/** Everything that the server knows about a device with a label. */
export interface DeviceInstanceDetail extends BoundDevice {
  qrcodeId?: string;
  qrcodeNo?: string;
  selfNo?: string;
  /** A picture from each side, and one of the name plate. */
  images?: { directionEnum: string; uploadFileModel: FileAttachment }[];
}
