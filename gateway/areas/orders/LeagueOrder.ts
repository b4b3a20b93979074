import { time } from '../../model/clock';
import { Records } from '../../model/Records';
import type { Opportunity } from '../opportunities/Opportunity';

/** The order of a joint venture. It is there, still to be completed, as soon as its opportunity is approved. */
export interface LeagueOrder {
  id: string;
  opportunityId: string;
  status: 'WAIT_START_SIGN';
  createTime: string;
}

export const leagueOrderOf = ({ id: opportunityId }: Opportunity): Omit<LeagueOrder, 'id'> => ({
  opportunityId,
  status: 'WAIT_START_SIGN',
  createTime: time(),
});

export const leagueOrderRecords = (opportunities: Opportunity[]) =>
  new Records<LeagueOrder>(
    370001,
    opportunities
      .filter(
        ({ cooperationMode, statusCode }) =>
          cooperationMode === 'JOINT_VENTURE_MODE' && statusCode === 'APPROVED',
      )
      .map(leagueOrderOf),
  );
