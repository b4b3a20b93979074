import { isJointVenture } from '../opportunity/opportunity';

/** Opens a customer's order. Those of joint ventures have a screen of their own. */
export const openCustomerOrder = (id: string | undefined, cooperationMode?: string): void =>
  $navigate(isJointVenture(cooperationMode) ? 'LeagueOrderDetails' : 'OrderDetails', {
    id,
    orderType: 'customer',
  });
