import type { PagedResult } from '@/api/Calls';
import type { ENTER_STATUS } from '@/config/enums/enterEnums';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { SiteApply, SiteQuery } from './SiteApply';
import type { LoadedVehicle } from './LogisticsVehicle';

/** Of an apply and of a notice. */
export type EnterStatus = Exclude<keyof typeof ENTER_STATUS, 'ALL'>;

/** Machines of one kind that were asked for, and how far they are. */
export interface EnterLineProgress {
  deviceName: string;
  num: number;
  /** How long each is needed. */
  unitValue: number;
  unitName: string;
  deviceLeasingTags: string[];
  /** Passed on to merchants. */
  noticeNum: number;
  sendNum: number;
  enterNum: number;
  remarks?: string;
}

/** Machines are asked for at a site. */
export interface EnterApply extends SiteApply {
  enterApplyId: string;
  status: EnterStatus;
  preEntryTime: string;
  /** More machines for an order that has some on the site already. */
  isAddMachineApply: boolean;
  enterApplyDevices: EnterLineProgress[];
  /** How many notices there are; the same as `noticeTenantNum`. */
  noticeTenantCount: number;
  /** Orders of merchants who may be asked. */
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
