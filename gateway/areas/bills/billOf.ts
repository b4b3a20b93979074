import type { Call } from '../../Area';
import { refuse } from '../../refuse';
import { readableCustomer } from '../customers/customerRights';
import type { Bill, Side } from './Bill';

/** The bill, if the user may see it. `side` restricts it to bills of customers or of merchants. */
export function billOf(call: Call, side: Side | undefined, id: string | undefined): Bill {
  const bill = call.model.bills.get(id);
  if (side && bill.side !== side) refuse('账单不存在');
  if (bill.side === 'customer') readableCustomer(call, bill.partyId);
  return bill;
}
