import { Records } from '../../model/Records';
import type { CustomerContract } from './CustomerContract';
import type { TenantContract } from './TenantContract';

/** A review of who signs a contract (CREATE_AUDIT), or of the paper that was signed (UPLOAD_AUDIT). */
export interface ContractReview {
  id: string;
  side: 'CUSTOMER' | 'TENANT';
  contractId: string;
  auditType: 'CREATE_AUDIT' | 'UPLOAD_AUDIT';
  status: 'WAIT_APPROVE' | 'APPROVED' | 'REJECTED';
  createTime: string;
}

/** The reviews that sample contracts wait for. */
export const contractReviewRecords = (ofCustomers: CustomerContract[], ofMerchants: TenantContract[]) => {
  const reviewOf =
    (side: ContractReview['side']) =>
    ({ id: contractId, createTime, kind }: CustomerContract | TenantContract) => ({
      side,
      contractId,
      auditType: kind === 'PAPER_CONTRACT' ? ('UPLOAD_AUDIT' as const) : ('CREATE_AUDIT' as const),
      status: 'WAIT_APPROVE' as const,
      createTime,
    });
  const isWaiting = ({ status }: CustomerContract | TenantContract) => status === 'WAIT_APPROVE';
  return new Records<ContractReview>(420001, [
    ...ofMerchants.filter(isWaiting).map(reviewOf('TENANT')),
    ...ofCustomers.filter(isWaiting).map(reviewOf('CUSTOMER')),
  ]);
};
