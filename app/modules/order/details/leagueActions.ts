import type { SideName } from '@/modules/component/party/PARTIES';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import type { MiniProgramShare } from '@/platform/wechat';
import { Authority } from '@/stores/Authority';
import { startLeagueEntry } from '../entry/startLeagueEntry';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { orderHasStatus, isUnsigned, isVoid, type OrderAction } from '../orderState';
import { orderApprovals } from '../signing/approvals';
import { signingCard } from '../signing/signingCard';
import { uploadParams } from '../signing/uploadParams';

const codes = Authority.leagueOrder;

const hasEnded = orderHasStatus('END');

/** Whether the order has no actions any more: it ended unsigned, or its framework contract was cancelled. */
export const isOrderClosed = (order: OrderDetail) => isVoid(order) || (hasEnded(order) && !order.haveSign);

export const leagueActions = (
  orderType: SideName,
  share: (card: MiniProgramShare) => void,
): OrderAction[] => [
  {
    name: '发起进场',
    icon: 'order_icon',
    code: Authority.enterApply.enterApply,
    when: order => !orderHasStatus('CANCEL', 'END')(order),
    run: startLeagueEntry,
  },
  {
    name: '发起退场',
    icon: 'order_icon',
    code: Authority.leagueEnterApply.exitApply,
    when: order => (order.rentingNum ?? 0) > 0 && !hasEnded(order),
    run: ({ id }) => $navigate('LeagueExitNewApply', { customerOrderId: id, orderType }),
  },
  {
    name: '修改订单',
    icon: 'edit_icon',
    code: codes.changeOrder,
    when: isUnsigned,
    run: ({ id, businessId, businessSubId, customerId, tenantId, contractId, signMethod }) =>
      $navigate('LeagueOrderCreate', {
        id,
        orderType,
        businessId: businessId ?? businessSubId,
        customerId,
        tenantId,
        contractId,
        signMethod,
        businessDetailStatus: 'WAIT_SIGN_CONTRACT',
      }),
  },
  {
    name: '取消订单',
    icon: 'defeat_icon',
    code: codes.cancelOrder,
    when: isUnsigned,
    run: ({ id, payInfoVo }) =>
      payInfoVo
        ? $toast('该订单存在预付资金，暂时无法取消')
        : $navigate('LeagueOrderCancel', { id, orderType }),
  },
  {
    name: '上传签约文件',
    icon: 'contract_icon',
    code: Authority.customerOrder.signOrderUpload,
    when: orderHasStatus('WAIT_SIGN', 'APPROVE_NO_PASS'),
    run: order => $navigate('LeagueOrderSignUpload', { orderType, ...uploadParams(order) }),
  },
  ...orderApprovals('league'),
  {
    name: '收款码',
    icon: 'qrcode_scanner',
    code: codes.payCode,
    when: order => !orderHasStatus('CANCEL')(order),
    run: async ({ id }) => {
      // The customer may have paid since the page was loaded.
      const order = await loadForNextStep(() => ORDER_SIDES.league.load(id));
      if (!order) return;
      const { orderCustomerInfoVo, prePayAmount } = order;
      $navigate('PayCode', {
        id,
        type: 'order',
        isLeague: true,
        // null lets the user enter the amount: for enterprises, or if nothing is due any more.
        amount2Received:
          orderCustomerInfoVo?.nature !== 'ENTERPRISE' && Number(prePayAmount) ? prePayAmount : null,
      });
    },
  },
  {
    name: '分享至微信好友',
    icon: 'new_option_icon_share',
    run: ({ id }) => share(signingCard('league', id)),
  },
];
