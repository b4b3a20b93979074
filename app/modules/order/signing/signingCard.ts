import { customerCard, leagueCard } from '@/kit/share/miniProgramCards';

/** The card that leads the other party to an order in the mini program where it is signed. */
export function signingCard(kind: 'ordinary' | 'league', orderId: string) {
  const [card, picture] =
    kind === 'league'
      ? ([leagueCard, 'league-customer-sign'] as const)
      : ([customerCard, 'customer-sign'] as const);
  return card('您有一个订单待签约', picture, `/pages/order/detail?oid=${orderId}&fr=share`);
}
