import { leagueCard } from '@/kit/share/miniProgramCards';
import type { PaidForRow } from './paidFor';
import type { PayCodeRecord } from './PayCodeRecord';
import type { Amount } from './paymentKinds';

/** The card for a chat that opens the payment in the customer's mini program. */
export function paymentCard(paidFor: PaidForRow[], { payOrderId }: PayCodeRecord, amount: Amount) {
  const fields = [
    ...paidFor.map(({ key, value = '' }) => [key, value]),
    ['payAmount', String(amount)],
    ['payOrderId', String(payOrderId)],
  ];
  const query = fields.map(([key = '', value = '']) => `${key}=${encodeURIComponent(value)}`).join('&');
  return leagueCard('您有一笔款项待支付', 'league-customer-index', `/pages/pay/pay?${query}`);
}
