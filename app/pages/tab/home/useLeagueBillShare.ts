import { leagueCard } from '@/kit/share/miniProgramCards';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';

declare module '@/services/events' {
  interface AppEvents {
    /** Sent by a bill page to share its bill. */
    H5_LEAGUE_BILL_SHARE: { billId: string | number };
  }
}

/** The mini program card through which a joint venture's customer (联营) confirms a bill. */
const leagueBillShare = (billId: string | number) =>
  leagueCard(
    '您有一份账单待确认',
    'league-customer-sign',
    `/pages/h5/web-view?url=/league/bill/detail/customer/${billId}`,
  );

/** Bill pages open from many places, so this listens as long as the home tabs exist. */
export function useLeagueBillShare(): void {
  const { showShareModel } = useShareModel();
  useDeviceEvent('H5_LEAGUE_BILL_SHARE', ({ billId }) => showShareModel({ params: leagueBillShare(billId) }));
}
