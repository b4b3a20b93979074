import { samplePicture } from '../files/samplePicture';
import type { Merchant } from '../merchants/Merchant';
import { SAMPLE_ORDER_DAYS, time } from '../../model/clock';
import { type Contract, ContractRecords } from './Contract';
import { subjects } from './subjects';

/** The framework contract between a merchant and us. */
export interface TenantContract extends Contract {
  merchantId: string;
}

/** Sample contracts. Every sixth merchant has none. Merchants without a signed order may have an unsigned contract. */
export const tenantContractRecords = (merchants: Merchant[]) =>
  new ContractRecords<TenantContract>(
    410001,
    merchants
      .filter((_, index) => index % 6 !== 5)
      .map(({ id: merchantId }, index) => {
        const status = ({ 0: 'WAIT_SIGN', 7: 'WAIT_APPROVE' } as const)[index] ?? 'HAVE_SIGN';
        const createTime = time(-SAMPLE_ORDER_DAYS - 3 * index);
        // Among these samples, only paper contracts are under review.
        const isPaper = status === 'WAIT_APPROVE' || index % 2 === 1;
        return {
          merchantId,
          subjectId: subjects[0]!.id,
          kind: isPaper ? 'PAPER_CONTRACT' : 'ELECTRONIC_CONTRACT',
          cooperationMode: 'SUBLET_MODE',
          status,
          createTime,
          signDate: status === 'HAVE_SIGN' ? createTime : undefined,
          attachments: isPaper ? samplePicture('合同签字页') : undefined,
        };
      }),
  );
