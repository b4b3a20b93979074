import { CUSTOMER_MINI_PROGRAM, LEAGUE_MINI_PROGRAM } from '@/config/settings';
import { leagueCard } from '@/modules/component/share/leagueCard';

const CARDS = {
  ordinary: { userName: CUSTOMER_MINI_PROGRAM, picture: 'customer-sign' },
  league: { userName: LEAGUE_MINI_PROGRAM, picture: 'league-customer-sign' },
};

/** The card that leads the other party to an order in the mini program where it is signed. */
export function signingCard(kind: keyof typeof CARDS, orderId: string) {
  const { userName, picture } = CARDS[kind];
  const path = `/pages/order/detail?oid=${orderId}&fr=share`;
  return { ...leagueCard('您有一个订单待签约', picture, path), userName };
}
