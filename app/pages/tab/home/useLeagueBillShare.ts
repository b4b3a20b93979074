import { MINI_PROGRAM_TYPE, STATIC_PATH } from '@/config/env';
import { LEAGUE_MINI_PROGRAM, SITE_URL } from '@/config/settings';
import { useShareModel } from '@/modules/component/share/ViewShareModelProvider';
import { useDeviceEvent } from '@/modules/component/screen/useDeviceEvent';
import type { MiniProgramShare } from '@/platform/wechat';

declare module '@/services/events' {
  interface AppEvents {
    /** A bill page wants its bill shared. */
    H5_LEAGUE_BILL_SHARE: { billId: string | number };
  }
}

/** The card by which a customer of the league business confirms a bill. */
export const leagueBillShare = (billId: string | number): MiniProgramShare => ({
  title: '您有一份账单待确认',
  description: '您有一份账单待确认',
  userName: LEAGUE_MINI_PROGRAM,
  webpageUrl: SITE_URL,
  thumbImageUrl: `${STATIC_PATH}/league-customer-sign.png`,
  path: `/pages/h5/web-view?url=/league/bill/detail/customer/${billId}`,
  miniProgramType: MINI_PROGRAM_TYPE,
});

/** Bill pages open from many places, so this listens as long as the home tabs exist. */
export function useLeagueBillShare(): void {
  const { showShareModel } = useShareModel();
  useDeviceEvent('H5_LEAGUE_BILL_SHARE', ({ billId }) =>
    showShareModel?.({ params: leagueBillShare(billId) }),
  );
}
