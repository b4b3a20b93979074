import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { refetchDetails } from '@/kit/screen/recordChanges';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { isSigned } from '../orderState';
import { isPerson } from './entryRefusal';
import { chooseWayToEntry } from './chooseWayToEntry';

declare module '@/api/Calls' {
  interface Calls {
    /** Returns undefined if nothing prevents the entry. */
    'enter.leaguePreOrderEntryApplyCheck': (query: { orderId: string }) => EntryCheck | undefined;
  }
}

interface EntryCheck {
  verifyResult?: boolean;
  prepayment?: number | string;
}

/** Loads the order and, if a personal customer has signed it, whether an entry is possible. */
async function checkedOrder(orderId: string) {
  const order = await ORDER_SIDES.league.load(orderId);
  const check =
    isSigned(order) && isPerson(order)
      ? await api.enter.leaguePreOrderEntryApplyCheck({ orderId })
      : undefined;
  return { order, check };
}

/** Like `startEntry`, for the order of a joint venture. */
export async function startLeagueEntry({ id }: OrderDetail): Promise<void> {
  const found = await loadForNextStep(() => checkedOrder(id));
  if (!found) return;
  const { order, check } = found;
  if (isSigned(order) && check?.verifyResult !== false) {
    return $navigate('LeagueNewApply', { customerId: order.customerId, customerOrderId: id });
  }

  // The order's page may show the reason as well, once it is reloaded.
  refetchDetails();
  if (!isSigned(order)) {
    const text = '因平台运营标准要求、所以订单必须要完成签约、才能发起进场';
    return void (await ask({ title: '无法发起进场', text, cancel: '' }));
  }
  const { prepayment = 0 } = check ?? {};
  const way = await chooseWayToEntry(prepayment);
  if (way === 'approve') $navigate('LeagueOrderEnterApprove', { id });
  if (way === 'pay') {
    // The customer may have paid while the question was open.
    const latest = await loadForNextStep(() => checkedOrder(id));
    if (!latest) return;
    const { verifyResult, prepayment: due } = latest.check ?? {};
    const forRest = verifyResult === false;
    $navigate('PayCode', {
      id,
      type: 'order',
      isLeague: true,
      amount2Received: forRest ? due : undefined,
      forRest,
    });
  }
}
