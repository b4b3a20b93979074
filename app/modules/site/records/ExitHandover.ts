import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { EnterDeviceInfo } from './EnterHandover';
import type { DeviceFeeEntry } from './DeviceFeeEntry';
import type { ExitHandover, HandoverWay } from './SiteDevice';

/** The details of a device that leaves a site. */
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

/** What users enter for a device when the customer returns it. */
export interface ExitHandoverEntry extends Partial<
  Pick<ExitHandover, 'exitDeliverRemarks' | 'exitUsageTime' | 'exitDeliverDesc'>
> {
  serviceDeviceId: string;
  uploadFileModels?: FileAttachment[];
  /** An empty text if fees were entered for the device, otherwise missing. */
  serviceFee?: '';
}

/** Asks the customer to confirm that devices may leave. */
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
    /** Takes a device out of the exit: it stays on the site. */
    'exit.cxlExit': (form: { serviceDeviceId: string }) => void;
    /** Confirms that the devices have left the site, which completes their exit. */
    'exitConfirm.confirmLeave': (form: { exitNoticeId: string; serviceDeviceIds: string[] }) => void;
  }
}
