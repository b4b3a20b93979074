import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import type { DeviceOrigin, NeededParameter } from './EnterNoticeDevice';

/** A device whose label was scanned on the site. */
interface ScannedDevice {
  device: {
    deviceBusinessStatus?: string;
    deviceBusinessStatusDesc?: string;
    deviceCategoryId?: string;
    deviceFullName?: string;
    deviceId?: string;
    deviceNoType?: string;
    deviceParameters?: NeededParameter[];
    qrCode?: string;
    serialNumber?: string;
    tenantId?: string;
  };
  deviceInstanceSimpleLog: Partial<DeviceOrigin>;
  qrCodeInfo: QrScanResult['qrcode'];
}

export type LabelFault =
  | 'QR_NOT_MATCH'
  | 'MODEL_NOT_SATISFIED'
  | 'STATUS_NOT_ALLOW'
  | 'OTHER_TENANT_DEVICE'
  | 'QR_STATUS_INVALID'
  | 'DEVICE_IN_RENTING'
  | 'DEVICE_NOT_IN_ORDER';

/** Asks whether the scanned device is the one that was announced. */
export interface ScanVerifyRequest extends ScannedDevice {
  serviceDeviceId: string;
}

export interface ScanVerifyResult {
  verified: boolean;
  /** The scanned device may take the place of the one that was announced. */
  replaceable: boolean;
  verifyResult?: LabelFault;
}

/** Asks whether the scanned device is one of those that leave. */
export interface ExitScanVerifyRequest extends ScannedDevice {
  exitApplyId: string;
}

export interface ExitScanVerifyReply {
  verified: boolean;
  /** The device is on rent under the same order, and can be added to the exit. */
  addable: boolean;
  scanVerifyResult?: LabelFault;
}

declare module '@/api/Calls' {
  interface Calls {
    /** Returns nothing if the server can't identify the label. So does `exit.exitScanVerify`. */
    'enter.scanVerify': (form: ScanVerifyRequest) => ScanVerifyResult | undefined;
    'enter.replaceDevice': (form: ScanVerifyRequest) => void;
    'exit.exitScanVerify': (form: ExitScanVerifyRequest) => ExitScanVerifyReply | undefined;
    'exit.exitScanAdd': (form: ExitScanVerifyRequest) => void;
  }
}
