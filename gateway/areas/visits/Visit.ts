import { time } from '../../model/clock';
import type { Customer } from '../customers/Customer';
import { Records } from '../../model/Records';

export interface Visit {
  id: string;
  customerId: string;
  creatorId: string;
  visitTime: string;
  /** An entry of the dictionary VISIT_MODE. */
  visitMode: string;
  /** Entries of the dictionary VISIT_CUSTOMER_OBJECTIVE. */
  visitObjectives: string[];
  summary: string;
}

/** Mode, purposes, and what came of it. */
const TALKS: [visitMode: string, visitObjectives: string[], summary: string][] = [
  ['VISIT', ['FIRST', 'DEMAND'], '客户下月有新工地开工，预计需要3台挖掘机，已留下报价单。'],
  ['PHONE', ['DEMAND'], '电话确认进场时间推迟一周，设备型号不变。'],
  ['VISIT', ['SIGN'], '与负责人当面核对合同条款，对方要求月结。'],
];

/** The first customer has been visited often, of the others every other one. */
export const visitRecords = (customers: Customer[]) =>
  new Records<Visit>(
    320001,
    customers.flatMap(({ id: customerId, salesBdId: creatorId }, number) =>
      Array.from({ length: number ? 2 - 2 * (number % 2) : 12 }, (_, day) => {
        const [visitMode, visitObjectives, summary] = TALKS[(number + day) % TALKS.length]!;
        const visitTime = time(-3 * day - number);
        return { customerId, creatorId, visitTime, visitMode, visitObjectives, summary };
      }),
    ),
  );
