import { date, time } from '../../model/clock';
import type { Customer } from '../customers/Customer';
import { Records } from '../../model/Records';

/** A hint that somebody will need machines. */
export interface Clue {
  id: string;
  customerId: string;
  creatorId: string;
  salesBdId: string;
  clueLevel?: string;
  clueStatus: string;
  /** When the machines are needed. */
  expiration: string;
  /** How many of which category. */
  devices: { categoryId: string; amount: number }[];
  createTime: string;
}

const STATES = ['PENDING', 'FOLLOWING_UP', 'CONVERTED', 'EXPIRED'];

/** One for every third customer. */
export const clueRecords = (customers: Customer[]) =>
  new Records<Clue>(
    330001,
    customers
      .filter((_, number) => number % 3 === 0)
      .map(({ id: customerId, salesBdId }, number) => {
        const clueStatus = STATES[number % STATES.length]!;
        return {
          customerId,
          creatorId: salesBdId,
          salesBdId,
          clueLevel: ['S', 'A', 'B', 'NONE'][number % 4],
          clueStatus,
          expiration: date(clueStatus === 'EXPIRED' ? -3 : 20 + number),
          devices: [{ categoryId: ['3011', '3022', '3031'][number % 3]!, amount: 1 + (number % 6) }],
          createTime: time(-number - 10),
        };
      }),
  );
