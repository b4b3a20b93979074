import type { PagedResult } from '@/api/Calls';
import type { EnterLineProgress, EnterStatus } from './EnterApply';
import type { EnterNoticeDevice } from './EnterNoticeDevice';
import type { SiteQuery } from './SiteApply';
import type { SiteNotice } from './SiteNotice';
import type { Carrier, LoadedVehicle } from './LogisticsVehicle';

/** A merchant is to bring machines. */
export interface EnterNotice extends SiteNotice {
  enterNoticeId: string;
  status: EnterStatus;
  preEntryTime: string;
  enterApplyId: string;
  enterApplyCode: string;
  enterNoticeDevices: (EnterNoticeDevice & EnterLineProgress)[];
  /** How many machines the merchant is to bring, under both names. */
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
