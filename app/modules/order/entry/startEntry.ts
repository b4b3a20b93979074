import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { lookUp } from '@/kit/screen/lookUp';
import { refetchDetails } from '@/kit/screen/recordChanges';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { entryRefusal, isPerson } from './entryRefusal';

/** What has to be known of a person before machines go to their site. */
async function loadEntryChecks(order: OrderDetail) {
  const query = { customerOrderId: order.id };
  if (!isPerson(order)) return {};
  return order.needTransferEnterpriseOrder
    ? { approval: await api.enter.orderApproveValid(query) }
    : { prepay: await api.enter.orderPrepayValid(query) };
}

const FIX_LABELS = { approve: '发起审批', pay: '创建收款码' };

/** Begins the entry of an order's machines, or says what is in the way and leads there. */
export async function startEntry({ id }: OrderDetail): Promise<void> {
  const found = await lookUp(async () => {
    const order = await ORDER_SIDES.customer.load(id);
    const refusal = entryRefusal(order, await loadEntryChecks(order));
    // What else the server has against it is told here: the form could only offer to load again.
    if (!refusal) await api.enter.preEnterApply({ customerOrderId: id });
    return { order, refusal };
  });
  if (!found) return;
  const { order, refusal } = found;
  if (!refusal) return $navigate('NewApply', { customerId: order.customerId, customerOrderId: id });

  // What speaks against it may show in the order, too.
  refetchDetails();
  const { text, confirm, fix, enterprise, due } = refusal;
  const question = {
    title: '不能发起进场',
    text,
    ...(fix ? { confirm: FIX_LABELS[fix] } : { confirm, cancel: '' }),
  };
  if (!(await ask(question))) return;
  if (fix === 'approve') $navigate('OrderEnterApprove', { id, enterpriseInfo: enterprise });
  if (fix === 'pay') $navigate('PayCode', { id, type: 'order', amount2Received: due, forRest: true });
}
