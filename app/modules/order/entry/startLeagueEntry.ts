import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { lookUp } from '@/kit/screen/lookUp';
import { refetchDetails } from '@/kit/screen/recordChanges';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { isSigned } from '../orderState';
import { isPerson } from './entryRefusal';
import { chooseWayToEntry } from './chooseWayToEntry';

declare module '@/api/Calls' {
  interface Calls {
    /** Nothing where nothing speaks against it. */
    'enter.leaguePreOrderEntryApplyCheck': (query: { orderId: string }) => EntryCheck | undefined;
  }
}

interface EntryCheck {
  verifyResult?: boolean;
  prepayment?: number | string;
}

/** The order, and what speaks against its entry where a person has signed it. */
async function checkedOrder(orderId: string) {
  const order = await ORDER_SIDES.league.load(orderId);
  const check =
    isSigned(order) && isPerson(order)
      ? await api.enter.leaguePreOrderEntryApplyCheck({ orderId })
      : undefined;
  return { order, check };
}

/** Begins the entry of a joint venture's machines, or says what is in the way and leads there. */
export async function startLeagueEntry({ id }: OrderDetail): Promise<void> {
  const found = await lookUp(() => checkedOrder(id));
  if (!found) return;
  const { order, check } = found;
  if (isSigned(order) && check?.verifyResult !== false) {
    return $navigate('LeagueNewApply', { customerId: order.customerId, customerOrderId: id });
  }

  // What speaks against it may show in the order, too.
  refetchDetails();
  if (!isSigned(order)) {
    const text = '因平台运营标准要求、所以订单必须要完成签约、才能发起进场';
    return void (await ask({ title: '无法发起进场', text, cancel: '' }));
  }
  const { prepayment = 0 } = check ?? {};
  const way = await chooseWayToEntry(prepayment);
  if (way === 'approve') $navigate('LeagueOrderEnterApprove', { id });
  if (way === 'pay') {
    const rest = { amount2Received: prepayment, forRest: true };
    $navigate('PayCode', { id, type: 'order', isLeague: true, ...rest });
  }
}
