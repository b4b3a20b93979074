import type { Customer } from '../customers/Customer';
import type { Enterprise } from '../enterprises/Enterprise';
import { Records } from '../../model/Records';
import { subjects } from './subjects';
import type { Signer } from '../signers/Signer';

export interface CustomerContract {
  id: string;
  customerId: string;
  /** The operator's company that it is made with. */
  subjectId: string;
  type: string;
  cooperationMode: 'SUBLET_MODE' | 'INTERMEDIATE_MODE' | 'JOINT_VENTURE_MODE';
  status: 'WAIT_SIGN' | 'HAVE_SIGN' | 'WAIT_APPROVE' | 'APPROVE_FAIL';
  failureCause?: string;
  createTime: string;
  signDate?: string;
}

const NOT_SIGNED = ['WAIT_SIGN', 'APPROVE_FAIL', 'WAIT_APPROVE'] as const;

/** Most customers who have given all particulars have a contract. It is signed if they are verified. */
export const customerContractRecords = (customers: Customer[], parties: (Signer | Enterprise)[]) =>
  new Records<CustomerContract>(
    400001,
    customers
      .filter(({ profile }, number) => profile.invoiceInfoAddDTO && number % 8 !== 6)
      .map(({ id: customerId, signerId, enterpriseId, createTime }, number) => {
        const party = parties.find(({ id }) => id === (enterpriseId ?? signerId));
        const status =
          party?.realNameAuth === 'VERIFIED' ? 'HAVE_SIGN' : NOT_SIGNED[number % NOT_SIGNED.length]!;
        return {
          customerId,
          subjectId: subjects[0]!.id,
          type: 'FRAME',
          cooperationMode: 'SUBLET_MODE',
          status,
          failureCause: status === 'APPROVE_FAIL' ? '授权书上的公章不清晰' : undefined,
          createTime,
          signDate: status === 'HAVE_SIGN' ? createTime : undefined,
        };
      }),
  );
