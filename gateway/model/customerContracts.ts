import { time } from './clock';
import type { Customer } from './customers';
import { Records } from './Records';

export interface CustomerContract {
  id: string;
  customerId: string;
  type: string;
  cooperationMode: 'SUBLET_MODE' | 'INTERMEDIATE_MODE' | 'JOINT_VENTURE_MODE';
  status: 'WAIT_SIGN' | 'HAVE_SIGN' | 'WAIT_APPROVE' | 'APPROVE_FAIL';
  failureCause?: string;
  createTime: string;
  signDate?: string;
}

/** Every fourth customer has signed, and some of the others are about to. */
export const customerContractRecords = (customers: Customer[]) =>
  new Records<CustomerContract>(
    400001,
    customers.flatMap(({ id: customerId }, number): Omit<CustomerContract, 'id'>[] => {
      const createTime = time(-2 * number);
      const base = { customerId, type: 'FRAME', cooperationMode: 'SUBLET_MODE', createTime } as const;
      if (number % 4 === 0) return [{ ...base, status: 'HAVE_SIGN', signDate: createTime }];
      if (number % 20 === 2) return [{ ...base, status: 'WAIT_SIGN' }];
      if (number % 20 === 6) {
        return [{ ...base, status: 'APPROVE_FAIL', failureCause: '授权书上的公章不清晰' }];
      }
      return [];
    }),
  );
