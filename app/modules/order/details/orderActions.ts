import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { reassign } from '@/modules/component/staff/reassign';
import type { MiniProgramShare } from '@/platform/wechat';
import { pagePath } from '@/services/webPages/pageAddress';
import { Authority } from '@/stores/Authority';
import { startEntry } from '../entry/startEntry';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_CODES, ORDER_SIDES } from '../orderSides';
import { orderHasStatus, isIntermediary, isReplaced, isUnsigned, type OrderAction } from '../orderState';
import { orderApprovals } from '../signing/approvals';
import { offerNotice, chooseSigning, type SigningSide } from '../signing/orderSigning';
import { signingCard } from '../signing/signingCard';
import { uploadParams } from '../signing/uploadParams';
import { intermediaryRefusal } from './intermediaryRules';
import { transferToEnterprise } from './transferToEnterprise';

const canStartSigning = orderHasStatus('WAIT_START_SIGN');
const isAwaitingSignature = orderHasStatus('WAIT_SIGN');
const isOnline = ({ signMethod }: OrderDetail) => signMethod === 'ONLINE_SIGN';
const isOnPaper = ({ signMethod }: OrderDetail) => signMethod === 'OFFLINE_SIGN';

/** Adds to a condition that the order hasn't been replaced by that of an enterprise. */
const unlessReplaced = (when: (order: OrderDetail) => unknown) => (order: OrderDetail) =>
  !isReplaced(order) && when(order);

const HAS_PREPAYMENT = '该订单存在预付资金，暂时无法取消';

async function cancel(side: SigningSide, order: OrderDetail): Promise<void> {
  if (order.payInfoVo) return $toast(HAS_PREPAYMENT);
  const refusal = intermediaryRefusal('cancel', side, order);
  if (refusal) return void (await ask(refusal));
  const isPair = isIntermediary(order);
  const text = '取消居间模式的订单，承租方订单和出租方订单将同步取消，是否确认？';
  if (isPair && !(await ask({ title: '确认取消订单', text }))) return;
  $navigate('OrderCancel', { id: order.id, orderType: side });
}

/** Loads the id of the customer's order for which the merchant supplies machines. */
async function suppliedOrder(businessSubId?: string): Promise<string> {
  const { customerOrderId } = await api.business.subletDetail({ id: businessSubId });
  if (!customerOrderId) throw new Error('未找到客户订单');
  return customerOrderId;
}

/**
 * The actions on the page of a customer's or merchant's order. Create them once per page: 转交 remembers which orders
 * have been reassigned.
 */
export function orderActions(side: SigningSide, share: (card: MiniProgramShare) => void): OrderAction[] {
  const { word } = ORDER_SIDES[side];
  const codes = ORDER_CODES[side];
  const isCustomer = () => side === 'customer';
  const canChange = (order: OrderDetail) =>
    (!isCustomer() || order.canOperate || isIntermediary(order)) && isUnsigned(order);

  /** Runs an action, or says why it isn't allowed in intermediary mode. */
  const guarded =
    (act: Parameters<typeof intermediaryRefusal>[0], run: (order: OrderDetail) => unknown) =>
    (order: OrderDetail) => {
      const refusal = intermediaryRefusal(act, side, order);
      return refusal ? ask(refusal) : run(order);
    };

  return [
    {
      name: '发起进场',
      icon: 'order_icon',
      code: Authority.enterApply.enterApply,
      when: unlessReplaced(order => isCustomer() && !orderHasStatus('CANCEL', 'APPROVE_NO_PASS')(order)),
      run: startEntry,
    },
    {
      name: '发起退场',
      icon: 'order_icon',
      code: Authority.exitApply.exitApply,
      when: unlessReplaced(({ rentingNum = 0 }) => isCustomer() && rentingNum > 0),
      run: ({ id }) => $navigate('ExitNewApply', { customerOrderId: id, orderType: side }),
    },
    {
      name: '设备报停',
      icon: 'order_icon',
      code: Authority.customerOrder.applySuspension,
      run: async ({ id, businessSubId }) => {
        // Machines are suspended for the customer's order, whose id isn't part of a merchant's order.
        const customerOrderId = isCustomer() ? id : await loadForNextStep(() => suppliedOrder(businessSubId));
        if (customerOrderId) $navigate('ApplySuspensionType', { customerOrderId, orderType: side });
      },
    },
    {
      name: '修改订单',
      icon: 'edit_icon',
      code: codes.changeOrder,
      when: canChange,
      run: guarded('change', order => {
        const { id, businessId, businessSubId, customerId, tenantId, contractId, signMethod } = order;
        $navigate('OrderCreate', {
          id,
          orderType: side,
          businessId: businessId ?? businessSubId,
          customerId,
          tenantId,
          businessDetail: order,
          contractId,
          signMethod,
        });
      }),
    },
    {
      name: '取消订单',
      icon: 'defeat_icon',
      code: codes.cancelOrder,
      when: canChange,
      run: order => cancel(side, order),
    },
    {
      name: '发起签约',
      icon: 'contract_icon',
      code: codes.signOrder,
      when: unlessReplaced(canStartSigning),
      run: order => chooseSigning(side, 'start', order),
    },
    {
      name: '切换签约方式',
      icon: 'contract_icon',
      code: codes.changeSign,
      when: unlessReplaced(isAwaitingSignature),
      run: guarded('changeSigning', order => chooseSigning(side, 'change', order)),
    },
    {
      name: `通知${word}签约`,
      icon: 'contract_icon',
      code: codes.smsSign,
      when: unlessReplaced(order => isAwaitingSignature(order) && isOnline(order)),
      run: order => offerNotice(side, order),
    },
    {
      name: '上传签约文件',
      icon: 'contract_icon',
      code: codes.signOrderUpload,
      when: unlessReplaced(
        order => orderHasStatus('WAIT_SIGN', 'APPROVE_NO_PASS')(order) && isOnPaper(order),
      ),
      run: order => $navigate('OrderSignUpload', { orderType: side, ...uploadParams(order) }),
    },
    ...orderApprovals(side).map(action => ({ ...action, when: unlessReplaced(action.when!) })),
    reassign(api.order.deliver, api.order.customerOrderDetails, {
      code: Authority.order.deliver,
      when: isCustomer,
    }),
    {
      name: '再来一单',
      icon: 'option_icon_add_circle',
      code: Authority.customerOrder.addBusinessMore,
      when: isCustomer,
      run: ({ businessId: id, customerId, orderType }) =>
        $navigate('CreateBusiness', {
          id,
          isMoreOrder: true,
          takenOverBy: orderType === 'TRANSFER_ENTERPRISE' ? customerId : undefined,
        }),
    },
    {
      name: '转企业订单',
      icon: 'transfer_icon',
      code: Authority.customerOrder.transferEnterpriseOrder,
      // An order that already belongs to an enterprise can't be transferred.
      when: ({ canOperate, orderType, orderCustomerInfoVo }) =>
        isCustomer() &&
        canOperate &&
        orderType !== 'TRANSFER_ENTERPRISE' &&
        orderCustomerInfoVo?.nature !== 'ENTERPRISE',
      run: transferToEnterprise,
    },
    {
      name: '收款码',
      icon: 'qrcode_scanner',
      code: Authority.customerOrder.payCode,
      when: order =>
        isCustomer() && orderHasStatus('WAIT_START_SIGN', 'WAIT_SIGN', 'APPROVE_IN', 'COMPLETED_SIGN')(order),
      run: ({ id }) => $navigate('PayCode', { id, type: 'order' }),
    },
    {
      name: '分享至微信好友',
      icon: 'new_option_icon_share',
      run: ({ id }) => share(signingCard('ordinary', id)),
    },
    {
      name: '创建费用单',
      icon: 'profit_icon',
      when: isCustomer,
      run: ({ id }) => $navigate('CustomWebView', { uri: pagePath`/fee/add/${id}` }),
    },
  ];
}
