import { personName } from '../../model/names';
import { Records } from '../../model/Records';

/** Somebody outside the company who brings opportunities to a BD, for a commission. */
export interface ChannelUser {
  id: string;
  realName: string;
  status: 'ENABLED' | 'DISABLED';
  salesBdId: string;
  countClue: number;
  /** Yuan earned so far. */
  countAmount: number;
}

export const channelUserRecords = () =>
  new Records<ChannelUser>(
    210001,
    Array.from({ length: 12 }, (_, number) => ({
      realName: personName(300 + number),
      status: number % 6 === 4 ? 'DISABLED' : 'ENABLED',
      salesBdId: number % 3 ? '1001' : '1005',
      countClue: number,
      countAmount: number * 350,
    })),
  );
