import { date, time } from '../../model/clock';
import type { CustomerContract } from '../contracts/CustomerContract';
import type { Customer } from '../customers/Customer';
import type { Project } from '../projects/Project';
import { Records } from '../../model/Records';

/** Machines that a customer rents for a project. */
export interface CustomerOrder {
  id: string;
  customerId: string;
  projectId: string;
  salesBdId: string;
  status: string;
  signMethod?: 'ONLINE_SIGN' | 'OFFLINE_SIGN';
  /** Machines on site at the moment. */
  rentingNum: number;
  createTime: string;
  signDate?: string;
}

const STATES = ['COMPLETED_SIGN', 'WAIT_SIGN', 'COMPLETED_SIGN', 'APPROVE_IN', 'CANCEL'];

/** Customers with a signed contract have ordered: the first of them often, the others once or twice. */
export const customerOrderRecords = (
  customers: Customer[],
  contracts: CustomerContract[],
  projects: Project[],
) =>
  new Records<CustomerOrder>(
    350001,
    customers
      .filter(({ id }) =>
        contracts.some(({ customerId, status }) => customerId === id && status === 'HAVE_SIGN'),
      )
      .flatMap(({ id: customerId, salesBdId }, number) =>
        Array.from({ length: number ? 1 + (number % 2) : 12 }, (_, turn) => {
          const status = STATES[(number + turn) % STATES.length]!;
          const isSigned = status === 'COMPLETED_SIGN';
          return {
            customerId,
            projectId: projects[(number + turn) % projects.length]!.id,
            salesBdId,
            status,
            signMethod: status === 'CANCEL' ? undefined : 'ONLINE_SIGN',
            rentingNum: isSigned ? 1 + (turn % 4) : 0,
            createTime: time(-turn - number),
            signDate: isSigned ? date(-turn - number) : undefined,
          };
        }),
      ),
  );
