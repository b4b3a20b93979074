import type { Customer } from '../customers/Customer';
import type { Enterprise } from '../enterprises/Enterprise';
import type { Signer } from '../signers/Signer';
import { type Contract, ContractRecords } from './Contract';
import { subjects } from './subjects';

export interface CustomerContract extends Contract {
  customerId: string;
}

/**
 * Sample contracts of most customers with complete details. The contract of a verified customer is signed. The others
 * wait for a signature, or have a letter of authorization that is under review or was rejected.
 */
export const customerContractRecords = (customers: Customer[], parties: (Signer | Enterprise)[]) =>
  new ContractRecords<CustomerContract>(
    400001,
    customers
      .filter(({ profile }, index) => profile.invoiceInfoAddDTO && index % 8 !== 6)
      .map(({ id: customerId, signerId, enterpriseId, createTime, profile }, index) => {
        const party = parties.find(({ id }) => id === (enterpriseId ?? signerId));
        const checked = index % 2 ? 'APPROVE_FAIL' : 'WAIT_APPROVE';
        const unsigned = profile.authorizationLetter ? checked : 'WAIT_SIGN';
        const status = party?.realNameAuth === 'VERIFIED' ? 'HAVE_SIGN' : unsigned;
        return {
          customerId,
          subjectId: subjects[0]!.id,
          kind: 'ELECTRONIC_CONTRACT',
          cooperationMode: 'SUBLET_MODE',
          status,
          failureCause: status === 'APPROVE_FAIL' ? '授权书上的公章不清晰' : undefined,
          createTime,
          signDate: status === 'HAVE_SIGN' ? createTime : undefined,
        };
      }),
  );
