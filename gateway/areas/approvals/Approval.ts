import { time } from '../../model/clock';
import { Records } from '../../model/Records';
import type { Customer } from '../customers/Customer';
import type { Enterprise } from '../enterprises/Enterprise';
import type { Signer } from '../signers/Signer';

/** The documents that prove a customer's identity, and the decision about them. */
export interface Approval {
  id: string;
  customerId: string;
  type: 'ENTERPRISE_INFO' | 'PERSONAL_INFO';
  /** An entry of the dictionary CUSTOMER_APPROVE_STATUS. */
  status: 'WAIT_APPROVE' | 'APPROVED' | 'REJECTED';
  createTime: string;
  approverId?: string;
  approveTime?: string;
  rejectedReason?: string;
}

/** A new submission of the customer's documents. Undefined if they are incomplete. */
export function submissionOf({ id: customerId, profile }: Customer): Omit<Approval, 'id'> | undefined {
  const { nature, authorizationLetter, idCardFront, idCardBack } = profile;
  const isEnterprise = nature === 'ENTERPRISE';
  const papers = isEnterprise ? [authorizationLetter] : [idCardFront, idCardBack];
  if (!papers.every(pictures => pictures?.length)) return undefined;
  return {
    customerId,
    type: isEnterprise ? 'ENTERPRISE_INFO' : 'PERSONAL_INFO',
    status: 'WAIT_APPROVE',
    createTime: time(),
  };
}

/** Sample decisions: verified customers were approved, and every fourth of the others was rejected. */
function decisionOn(isVerified: boolean, knownSince: string, day: number): Partial<Approval> {
  const approverId = '1005';
  if (isVerified) return { approverId, createTime: knownSince, approveTime: knownSince, status: 'APPROVED' };
  if (day % 4) return {};
  const rejectedReason = '照片不清晰，请重新拍摄后提交。';
  return { approverId, approveTime: time(1 - day), status: 'REJECTED', rejectedReason };
}

export const approvalRecords = (customers: Customer[], parties: (Signer | Enterprise)[]) =>
  new Records<Approval>(
    380001,
    customers.flatMap((customer, index) => {
      const submission = submissionOf(customer);
      const party = parties.find(({ id }) => id === (customer.enterpriseId ?? customer.signerId));
      const day = index + 1;
      return submission
        ? {
            ...submission,
            createTime: time(-day),
            ...decisionOn(party?.realNameAuth === 'VERIFIED', customer.createTime, day),
          }
        : [];
    }),
  );
