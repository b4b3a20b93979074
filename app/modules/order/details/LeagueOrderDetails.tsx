import { sideOf } from '@/modules/component/party/PARTIES';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import { ORDER_SIDES } from '../orderSides';
import { orderHasStatus, isSigned } from '../orderState';
import { isOrderClosed, leagueActions } from './leagueActions';
import { LeagueOrderHeader } from './LeagueOrderHeader';
import { orderProfile } from './orderProfile';
import { signedFiles } from './signedFiles';
import { termsTabs } from './termsTabs';

declare module '@/services/screens' {
  interface Screens {
    LeagueOrderDetails: {
      id?: string;
      /** Whose documents are shown: "customer", or anything else for the merchant's. */
      orderType?: string;
    };
  }
}

const files = signedFiles(
  order => isSigned(order) || (orderHasStatus('END')(order) && order.haveSign),
  ({ id }) => $navigate('SectionFileViewer', { orderId: id }),
);

/** Shows the order of a joint venture, with its actions. */
export function LeagueOrderDetails() {
  const side = sideOf(useParams<'LeagueOrderDetails'>().orderType);
  const { showShareModel } = useShareModel();
  const actions = leagueActions(side, params => showShareModel({ params }));
  return (
    <DetailScreen
      title="订单详情"
      load={ORDER_SIDES.league.load}
      actions={order => [...(isOrderClosed(order) ? [] : actions), ...files]}
      header={order => <LeagueOrderHeader order={order} />}
      tabs={order => [
        { name: '主体信息', page: <RecordSections sections={orderProfile(order, 'league', side)} /> },
        ...termsTabs(order, 'league'),
      ]}
    />
  );
}
