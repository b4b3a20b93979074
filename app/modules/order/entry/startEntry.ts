import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { refetchDetails } from '@/kit/screen/recordChanges';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { entryRefusal, isPerson } from './entryRefusal';

/** Loads the checks that a personal customer has to pass before machines can enter. */
async function loadEntryChecks(order: OrderDetail) {
  const query = { customerOrderId: order.id };
  if (!isPerson(order)) return {};
  return order.needTransferEnterpriseOrder
    ? { approval: await api.enter.orderApproveValid(query) }
    : { prepay: await api.enter.orderPrepayValid(query) };
}

const FIX_LABELS = { approve: '发起审批', pay: '创建收款码' };

/** Opens the form for an entry, or says what prevents it and offers to open the screen that fixes it. */
export async function startEntry({ id }: OrderDetail): Promise<void> {
  const found = await loadForNextStep(async () => {
    const order = await ORDER_SIDES.customer.load(id);
    const refusal = entryRefusal(order, await loadEntryChecks(order));
    // The server may refuse for other reasons. They are shown here, as the form could only offer to reload.
    if (!refusal) await api.enter.preEnterApply({ customerOrderId: id });
    return { order, refusal };
  });
  if (!found) return;
  const { order, refusal } = found;
  if (!refusal) return $navigate('NewApply', { customerId: order.customerId, customerOrderId: id });

  // The order's page may show the reason as well, once it is reloaded.
  refetchDetails();
  const { text, confirm, fix, enterprise } = refusal;
  const question = {
    title: '不能发起进场',
    text,
    ...(fix ? { confirm: FIX_LABELS[fix] } : { confirm, cancel: '' }),
  };
  if (!(await ask(question))) return;
  if (fix === 'approve') $navigate('OrderEnterApprove', { id, enterpriseInfo: enterprise });
  if (fix === 'pay') {
    // The customer may have paid while the question was open.
    const checks = await loadForNextStep(() => loadEntryChecks(order));
    if (!checks) return;
    const { validResult, remainPrePayAmount } = checks.prepay ?? {};
    const forRest = validResult === false;
    $navigate('PayCode', {
      id,
      type: 'order',
      amount2Received: forRest ? remainPrePayAmount : undefined,
      forRest,
    });
  }
}
