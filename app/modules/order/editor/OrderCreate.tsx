import { compact } from 'es-toolkit';
import { api } from '@/api/api';
import { COOPERATION_MODE } from '@/config/enums/leaseEnums';
import { ask } from '@/kit/screen/ask';
import { recordAdded, recordChanged } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { type SideName, sideOf } from '@/modules/component/party/PARTIES';
import type { OrderDetail } from '../OrderDetail';
import { isIntermediary } from '../orderState';
import { customerRefused } from './customerRefused';
import { loadDraft, type OrderCreateParams, type OrderDraft } from './OrderDraft';
import { OrderEditor } from './OrderEditor';
import type { OrderCreateReply } from './orderRequest';

declare module '@/services/screens' {
  interface Screens {
    OrderCreate: OrderCreateParams;
  }
}

const PARTIES = {
  customer: {
    add: api.order.customerOrderAdd,
    update: api.order.customerOrderUpdate,
    list: api.order.customerOrderPage,
  },
  tenant: {
    add: api.order.tenantOrderAdd,
    update: api.order.tenantOrderUpdate,
    list: api.order.tenantOrderPage,
  },
};

const TIPS: Partial<Record<string, string>> = {
  [COOPERATION_MODE.SUBLET_MODE]: '转租模式，平台分别与承租方、出租方签约，进行租赁合作。',
  [COOPERATION_MODE.JOINT_VENTURE_MODE]: '联营模式，由承租方与出租方直接签约。',
};

const tip = ({ terms }: OrderDraft) =>
  TIPS[terms.cooperationMode ?? ''] ??
  '居间模式，平台与出租方签署居间协议，平台撮合出租方与承租方直接签约，进行租赁合作。';

/** In milliseconds. By then, the transition to the next screen has ended. */
const TRANSITION_TIME = 650;

function showCreated(reply: OrderCreateReply | undefined, orderType: SideName): void {
  const { orderId: id, autoStartSign, autoStartSignFailMsg: text } = reply ?? {};
  const hasFailed = autoStartSign === false && !!text;
  if (id && !hasFailed) return $replace('OrderDetails', { id, orderType });
  $replace('OrderCreateSuccess', { ...reply, orderType });
  if (hasFailed) {
    setTimeout(() => void ask({ title: '发起签约失败', text, confirm: '确认', cancel: '' }), TRANSITION_TIME);
  }
}

/** The form for creating an order from an approved opportunity, or for changing it before it is signed. */
export function OrderCreate() {
  const params = useParams<'OrderCreate'>();
  const { id, orderType, businessId, transferEnterpriseOrderData: transfer } = params;
  const side = sideOf(orderType);
  const isChange = !!id && !transfer?.need;
  const { add, update, list } = PARTIES[side];
  const create = transfer?.need ? api.order.addPersonalToEnterprise : add;

  return (
    <OrderEditor<OrderCreateReply | undefined>
      side={side}
      isChange={isChange}
      params={params}
      load={() => loadDraft(side, params)}
      tip={tip}
      confirm={async ({ terms }) =>
        !!id ||
        side === 'tenant' ||
        !isIntermediary(terms as OrderDetail) ||
        ask({
          title: '创建订单',
          text: '居间模式的客户订单，创建完成，即自动推送给客户、商户。商户完成签约后，再进行客户签约。',
        })
      }
      save={isChange ? update : create}
      onSaved={async reply => {
        if (isChange) {
          $toast('修改成功');
          return $goBack();
        }
        if (await customerRefused(reply)) return;
        $toast('创建成功');
        recordAdded(list);
        recordChanged(...compact([businessId, transfer && id]));
        showCreated(reply, side);
      }}
    />
  );
}
