import type { PagedResult } from '@/api/Calls';
import type { ENTER_STATUS } from '@/config/enums/enterEnums';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { SiteApply, SiteQuery } from './SiteApply';
import type { LoadedVehicle } from './LogisticsVehicle';

/** The progress of an entry application, or of an entry notice. */
export type EnterStatus = Exclude<keyof typeof ENTER_STATUS, 'ALL'>;

/** Machines of one model in an application, and how many of them have reached each step. */
export interface EnterLineProgress {
  deviceName: string;
  num: number;
  /** How long each is needed. */
  unitValue: number;
  unitName: string;
  deviceLeasingTags: string[];
  /** How many machines were passed on to merchants. */
  noticeNum: number;
  sendNum: number;
  enterNum: number;
  remarks?: string;
}

/** An application for machines on a site (进场申请). */
export interface EnterApply extends SiteApply {
  enterApplyId: string;
  status: EnterStatus;
  preEntryTime: string;
  /** Whether the application adds machines to an order that already has some on the site. */
  isAddMachineApply: boolean;
  enterApplyDevices: EnterLineProgress[];
  /** How many notices there are; the same as `noticeTenantNum`. */
  noticeTenantCount: number;
  /** The orders of merchants who can supply the machines. */
  tenantOrderIds: string[];
  isPrepayment: boolean;
  prepaymentAmount?: number;
  preLogisticsAmount?: number;
  preProofFiles: FileAttachment[];
}

interface DevicesQuery {
  enterApplyId: string;
  customerId?: string;
  /** A state of devices, or ALL. */
  status: string;
}

declare module '@/api/Calls' {
  interface Calls {
    'enter.enterApplyList': (query: SiteQuery) => PagedResult<EnterApply>;
    'enter.enterApplyDetail': (query: { enterApplyId: string }) => EnterApply;
    'enter.enterApplyCancel': (form: { enterApplyId: string }) => void;
    'enter.distributeBD': (form: { enterApplyId: string; deliverBdId: string }) => void;
    'enter.deviceList': (query: DevicesQuery) => LoadedVehicle[];
    'enter.arrive': (form: { arriveTime: string; logisticsIds: string[] }) => void;
  }
}
