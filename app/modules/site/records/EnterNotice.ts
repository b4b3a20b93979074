import type { PagedResult } from '@/api/Calls';
import type { EnterLineProgress, EnterStatus } from './EnterApply';
import type { EnterNoticeDevice } from './EnterNoticeDevice';
import type { SiteQuery } from './SiteApply';
import type { SiteNotice } from './SiteNotice';
import type { Carrier, LoadedVehicle } from './LogisticsVehicle';

/** A notice that a merchant is to bring machines to a site (进场通知). */
export interface EnterNotice extends SiteNotice {
  enterNoticeId: string;
  status: EnterStatus;
  preEntryTime: string;
  enterApplyId: string;
  enterApplyCode: string;
  enterNoticeDevices: (EnterNoticeDevice & EnterLineProgress)[];
  /** How many machines the merchant is to bring. Both fields have the same value. */
  transferredCountNum: number;
  transferredNum: number;
  sendDeviceNum: number;
  enterDeviceNum: number;
}

declare module '@/api/Calls' {
  interface Calls {
    'enterNotice.list': (query: SiteQuery) => PagedResult<EnterNotice>;
    'enter.noticeTenantList': (query: { enterApplyId: string }) => EnterNotice[];
    'enterNotice.detail': (query: { enterNoticeId: string }) => EnterNotice;
    'enterNotice.cancel': (form: { enterNoticeId: string }) => void;
    'enterNotice.updateCarrier': (form: { id: string; logisticsMethod: Carrier }) => void;
    'enterNotice.notifyDeviceList': (query: { enterNoticeId: string; status: string }) => LoadedVehicle[];
  }
}
