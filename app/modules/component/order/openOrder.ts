import { isJointVenture } from '../opportunity/cooperationMode';
import type { SideName } from '../party/PARTIES';

/** Opens the order of a customer or a merchant. Orders of joint ventures have a screen of their own. */
export const openOrder = (
  { id, cooperationMode }: { id?: string; cooperationMode?: string },
  orderType: SideName = 'customer',
): void =>
  $navigate(
    orderType === 'customer' && isJointVenture(cooperationMode) ? 'LeagueOrderDetails' : 'OrderDetails',
    {
      id,
      orderType,
    },
  );
