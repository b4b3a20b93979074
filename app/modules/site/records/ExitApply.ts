import type { PagedResult } from '@/api/Calls';
import type { EXIT_APPLY_STATUS } from '@/config/enums/exitEnums';
import type { SiteApply, SiteQuery } from './SiteApply';
import type { DeviceGroup } from './SiteDevice';

/** The progress of an exit application, or of an exit notice. */
export type ExitStatus = Exclude<keyof typeof EXIT_APPLY_STATUS, 'ALL'>;

/** Machines of one model that leave, and how many of them have reached each step. */
export interface ExitLineProgress {
  deviceName: string;
  deviceCategoryName: string;
  num: number;
  deviceLeasingTags: string[];
  waitingEndLeaseNum: number;
  waitingConfirmExitNum: number;
  waitingLeaveNum: number;
  completeLeaveNum: number;
  remarks?: string;
}

/** An application to take machines off a site (退场申请). */
export interface ExitApply extends SiteApply {
  exitApplyId: string;
  status: ExitStatus;
  preLeaseEndTime: string;
  preLeaveTime: string;
  exitApplyDevices: ExitLineProgress[];
}

interface DevicesQuery {
  exitApplyId: string;
  customerId?: string;
  /** A state of devices, or ALL. */
  status: string;
}

declare module '@/api/Calls' {
  interface Calls {
    'exit.exitApplyList': (query: SiteQuery) => PagedResult<ExitApply>;
    'exit.exitApplyDetail': (query: { exitApplyId: string }) => ExitApply;
    /** 0: it may be cancelled, 1: a paper confirmation is under review, 2: devices have left already. */
    'exit.checkApplyCancel': (query: { exitApplyId: string }) => number;
    'exit.exitApplyCancel': (form: { exitApplyId: string }) => void;
    'exit.distributeBD': (form: { exitApplyId: string; deliverBdId: string }) => void;
    'exit.deviceList': (query: DevicesQuery) => DeviceGroup[];
  }
}
