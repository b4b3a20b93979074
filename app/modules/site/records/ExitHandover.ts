import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { EnterDeviceInfo } from './EnterHandover';
import type { DeviceFeeEntry } from './DeviceFeeEntry';
import type { ExitHandover, HandoverWay } from './SiteDevice';

/** One device on its way off a site, with all that became of it. */
export interface ExitDeviceInfo extends EnterDeviceInfo {
  exitApplyCode?: string;
  exitNoticeId?: string;
  exitNoticeCode?: string;
  exitConfirmId?: string;
  exitConfirmCode?: string;
  tenantId: string;
  tenantName: string;
  tenantCode: string;
  tenantRegionName?: string;
  tenantOrderId?: string;
  tenantOrderCode?: string;
  merchantsBdName: string;
}

/** What is entered of a device when it is handed back. */
export interface ExitHandoverEntry extends Partial<
  Pick<ExitHandover, 'exitDeliverRemarks' | 'exitUsageTime' | 'exitDeliverDesc'>
> {
  serviceDeviceId: string;
  uploadFileModels?: FileAttachment[];
  /** Empty where fees were entered for the device; otherwise it is missing. */
  serviceFee?: '';
}

/** The customer is asked to confirm that devices may go. */
export interface ExitConfirmRequest {
  exitApplyId: string;
  leaseEndTime?: string;
  exitDeliverWay?: HandoverWay;
  exitRemarks?: string;
  feeItemList: DeviceFeeEntry[];
  devices: ExitHandoverEntry[];
}

interface ExitInfoEditRequest extends ExitHandoverEntry {
  leaseEndTime?: string;
  exitDeliverWay?: HandoverWay;
  exitRemarks?: string;
  qrCode?: string;
  serialNumber?: string;
  deviceName?: string;
  isCompensate?: boolean;
  compensateAmount?: number | string;
  compensateReason?: string;
}

declare module '@/api/Calls' {
  interface Calls {
    'exit.deviceDetail': (query: { serviceDeviceId: string }) => ExitDeviceInfo;
    'exitConfirm.exitConfirmLaunch': (form: ExitConfirmRequest) => void;
    'exitConfirm.editExitInfo': (form: ExitInfoEditRequest) => void;
    /** The device stays. */
    'exit.cxlExit': (form: { serviceDeviceId: string }) => void;
    /** The devices are home. */
    'exitConfirm.confirmLeave': (form: { exitNoticeId: string; serviceDeviceIds: string[] }) => void;
  }
}
