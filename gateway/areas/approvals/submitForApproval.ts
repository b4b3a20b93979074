import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import type { Customer } from '../customers/Customer';
import { submissionOf } from './Approval';

/** Submits the customer's documents for approval, unless the customer is verified or others are already waiting. */
export function submitForApproval({ approvals, signers, enterprises }: Model, customer: Customer): void {
  const submission = submissionOf(customer);
  if (!submission) return;
  const { enterpriseId, signerId } = customer;
  const party = enterpriseId ? enterprises.get(enterpriseId) : signers.get(signerId);
  const isWaiting = where(approvals.all, { customerId: customer.id, status: 'WAIT_APPROVE' }).length > 0;
  if (party.realNameAuth !== 'VERIFIED' && !isWaiting) approvals.add(submission);
}
