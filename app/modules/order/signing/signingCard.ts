import { customerCard, leagueCard } from '@/kit/share/miniProgramCards';

/** The WeChat card for the other party. It opens the order in the mini program, where it can be signed. */
export function signingCard(kind: 'ordinary' | 'league', orderId: string) {
  const [card, picture] =
    kind === 'league'
      ? ([leagueCard, 'league-customer-sign'] as const)
      : ([customerCard, 'customer-sign'] as const);
  return card('您有一个订单待签约', picture, `/pages/order/detail?oid=${orderId}&fr=share`);
}
