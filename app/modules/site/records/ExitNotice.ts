import type { PagedResult } from '@/api/Calls';
import type { ExitLineProgress, ExitStatus } from './ExitApply';
import type { SiteQuery } from './SiteApply';
import type { DeviceGroup } from './SiteDevice';
import type { SiteNotice } from './SiteNotice';
import type { Carrier } from './LogisticsVehicle';

/** A notice that a merchant is to fetch machines from a site (退场通知). */
export interface ExitNotice extends SiteNotice {
  exitNoticeId: string;
  status: ExitStatus;
  preLeaseEndTime: string;
  preLeaveTime: string;
  exitApplyId: string;
  exitApplyCode: string;
  exitNoticeDevices: ExitLineProgress[];
}

declare module '@/api/Calls' {
  interface Calls {
    'exitNotice.list': (query: SiteQuery) => PagedResult<ExitNotice>;
    'exitNotice.notifyTenantList': (query: { exitApplyId: string }) => ExitNotice[];
    'exitNotice.detail': (query: { exitNoticeId: string }) => ExitNotice;
    'exitNotice.exitUpdateCarrier': (form: { id: string; logisticsMethod: Carrier }) => void;
    'exitNotice.notifyDeviceList': (query: { exitNoticeId: string; status: string }) => DeviceGroup[];
  }
}
