import { messageOf } from '@/api/messageOf';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import { VyButton } from '@/VyComponent/base/VyButton';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { signingCard } from '../signing/signingCard';
import { OrderCreatedPage, NextSteps, SigningHint } from './OrderCreatedPage';

declare module '@/services/screens' {
  interface Screens {
    LeagueOrderCreateSuccess: {
      orderId: string;
      /** The order was changed, not created: its page is already open below this one. */
      isChange?: boolean;
    };
  }
}

/** Shown after the order of a joint venture was saved, which customer and merchant can now sign. */
export function LeagueOrderCreateSuccess() {
  const { orderId = '', isChange } = useParams<'LeagueOrderCreateSuccess'>();
  const { showShareModel } = useShareModel();
  const load = () =>
    ORDER_SIDES.league.load(orderId).catch((failure: unknown) => {
      $toast(messageOf(failure));
      throw failure;
    });
  const request = useRequest(orderId ? load : undefined, { refreshOnWindowFocus: true });
  // The order was saved, so the page is shown even if the details fail to load.
  const order: Partial<OrderDetail> = request.data ?? {};
  return (
    <OrderCreatedPage
      rows={[
        { name: '合同编号', value: order.contractCode },
        { name: '订单编号', value: order.code },
        { name: '出租方主体', value: order.basic?.partyAName },
        { name: '承租方主体', value: order.basic?.partyBName },
      ]}
    >
      <SigningHint
        heading="订单已推送给承租方"
        text={'(1)承租方，可登录微信小程序，进行线上签约\n(2)出租方，可打印订单，与承租方纸质签约'}
      />
      <NextSteps>
        <VyButton
          size="small"
          theme="tertiary"
          title="查看订单"
          onPress={() =>
            isChange ? $goBack() : $replace('LeagueOrderDetails', { id: orderId, orderType: 'customer' })
          }
        />
        <VyButton
          size="small"
          title="微信邀请客户签约"
          onPress={() => showShareModel({ params: signingCard('league', orderId) })}
        />
      </NextSteps>
    </OrderCreatedPage>
  );
}
