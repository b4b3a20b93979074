import { where } from '../../lists';
import { Records } from '../../model/Records';
import type { Contract } from '../contracts/Contract';
import type { Opportunity } from '../opportunities/Opportunity';
import type { SubletOrder } from '../opportunities/SubletOrder';

/** The framework contract between a customer and a joint venture's store, for all of their orders. */
export interface LeagueContract extends Pick<Contract, 'id' | 'status' | 'signDate' | 'attachments'> {
  customerId: string;
  /** The store. */
  merchantId: string;
}

export const leagueContractRecords = () => new Records<LeagueContract>(415001, []);

interface Known {
  leagueContracts: Records<LeagueContract>;
  subletOrders: Records<SubletOrder>;
}

/** The framework contract for an opportunity's order. It's created with the first order, and signed along with it. */
export function leagueContractFor(
  { leagueContracts, subletOrders }: Known,
  { id: opportunityId, customerId }: Opportunity,
): LeagueContract {
  const { merchantId } = where(subletOrders.all, { opportunityId })[0]!;
  const parties = { customerId, merchantId };
  return where(leagueContracts.all, parties)[0] ?? leagueContracts.add({ ...parties, status: 'WAIT_SIGN' });
}
