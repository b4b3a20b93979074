import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { sideOf } from '@/modules/component/party/PARTIES';
import { VyButton } from '@/VyComponent/base/VyButton';
import { ORDER_SIDES } from '../orderSides';
import { OrderCreatedPage, NextSteps, SigningHint } from './OrderCreatedPage';
import type { OrderCreateReply } from './orderRequest';

declare module '@/services/screens' {
  interface Screens {
    OrderCreateSuccess: OrderCreateReply & { orderType?: string };
  }
}

/** Shown after an order was created, if its signing still has to be started. */
export function OrderCreateSuccess() {
  const { orderId: id, orderType, ...order } = useParams<'OrderCreateSuccess'>();
  const { word } = ORDER_SIDES[sideOf(orderType)];
  return (
    <OrderCreatedPage
      rows={[
        { name: '合同编号', value: order.contractCode },
        { name: '订单编号', value: order.orderCode },
        { name: '甲方（出租方）', value: order.partyAName },
        { name: '乙方（承租方）', value: order.partyBName },
      ]}
    >
      <NextSteps>
        <VyButton
          title="查看订单，发起签约"
          onPress={() => showSaved('OrderDetails', { id, orderType: sideOf(orderType) })}
        />
      </NextSteps>
      <SigningHint
        heading="线上签约"
        text={`${word}登录【栎帆机租${word}版】，即可查看到对应待签订单，完成线上签约。`}
      />
      <SigningHint
        heading="线下签约"
        text={`请下载订单，并打印，与${word}完成线下盖章签约后，上传纸质合同进行审批。`}
      />
    </OrderCreatedPage>
  );
}
