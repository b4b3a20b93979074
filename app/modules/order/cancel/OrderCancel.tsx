import { api } from '@/api/api';
import { type Fields, when } from '@/form/fieldTypes';
import { type DefeatChoice, reasonPickers, reasonRequest } from '@/modules/component/reasons/reasonPickers';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { sideOf } from '@/modules/component/party/PARTIES';
import { ORDER_SIDES, type OrderKind } from '../orderSides';
import { orderHasStatus } from '../orderState';

declare module '@/api/Calls' {
  interface Calls {
    'order.customerOrderCancel': (order: { id: string } & Reason) => void;
    'order.tenantOrderCancel': (order: { id: string; causeType: string }) => void;
    'leagueOrder.cancelOrder': (order: { customerOrderId: string } & Reason) => void;
  }
}

/** Why an order is cancelled: a reason, a more detailed one, and an explanation. */
interface Reason {
  defeatId: string;
  defeatSubId?: string | null;
  causeContent?: string | null;
}

interface CancelledOrder {
  id: string;
  orderType?: string;
}

declare module '@/services/screens' {
  interface Screens {
    OrderCancel: CancelledOrder;
    LeagueOrderCancel: CancelledOrder;
  }
}

/** 其他原因 has no second level, only an explanation. */
const isOther = ({ defeatId }: DefeatChoice) => defeatId?.id === '4';

/** Whether the reason needs an explanation. */
const isUnclear = ({ defeatId, defeatSubId }: DefeatChoice) =>
  isOther({ defeatId }) || (defeatId?.id === '3' && defeatSubId === '402');

const reasons = (page: string) => (values: DefeatChoice) => {
  const { defeatId, defeatSubId } = reasonPickers(values, {
    page,
    word: '取消原因',
    clears: ['causeContent'],
  });
  return {
    defeatId,
    defeatSubId: { ...defeatSubId, hidden: defeatSubId.hidden || isOther(values) },
    ...when(isUnclear(values), {
      causeContent: {
        title: '补充说明',
        valueType: 'textArea',
        required: true,
        maxLength: 20,
        placeholder: '请补充说明需要资质，20字以内',
      },
    }),
  } satisfies Fields;
};

/** An explanation that isn't needed is sent as null. */
const request = ({ causeContent = null, ...reason }: DefeatChoice & Pick<Reason, 'causeContent'>) => ({
  ...reasonRequest(reason),
  causeContent,
});

const merchantReason = {
  causeType: {
    title: '取消原因',
    valueType: 'picker',
    required: true,
    load: api.thirdParty.dictList,
    query: { dictType: 'BUSINESS_SUB_DEFEAT_CAUSE_TYPE' },
    itemKey: 'name',
    itemValue: 'code',
  },
} satisfies Fields;

function Cancellation({ side, id }: { side: OrderKind; id?: string }) {
  const form = {
    title: '订单取消',
    id,
    hasTakenEffect: async () => orderHasStatus('CANCEL')(await ORDER_SIDES[side].load(id!)),
    saveTitle: '提交',
    onSaved: () => {
      $toast('提交成功');
      $goBack();
    },
  };
  if (side === 'tenant') {
    return <FormScreen {...form} fields={merchantReason} save={api.order.tenantOrderCancel} />;
  }
  return side === 'league' ? (
    <FormScreen
      {...form}
      idKey="customerOrderId"
      fields={reasons('JOINT_VENTURE_ORDER_PAGE')}
      request={request}
      save={api.leagueOrder.cancelOrder}
    />
  ) : (
    <FormScreen
      {...form}
      fields={reasons('CUSTOMER_SUBLET_ORDER_PAGE')}
      request={request}
      save={api.order.customerOrderCancel}
    />
  );
}

export function OrderCancel() {
  const { id, orderType } = useParams<'OrderCancel'>();
  return <Cancellation side={sideOf(orderType)} id={id} />;
}

export const LeagueOrderCancel = () => (
  <Cancellation side="league" id={useParams<'LeagueOrderCancel'>().id} />
);
