import { samplePicture } from '../files/samplePicture';
import type { Merchant } from '../merchants/Merchant';
import { time } from '../../model/clock';
import { type Contract, ContractRecords } from './Contract';
import { subjects } from './subjects';

/** The framework contract that a merchant lets machines under. */
export interface TenantContract extends Contract {
  merchantId: string;
}

const STATES = ['HAVE_SIGN', 'HAVE_SIGN', 'WAIT_APPROVE', 'HAVE_SIGN', 'WAIT_SIGN'] as const;

/** Every sixth merchant has none yet. */
export const tenantContractRecords = (merchants: Merchant[]) =>
  new ContractRecords<TenantContract>(
    410001,
    merchants
      .filter((_, number) => number % 6 !== 5)
      .map(({ id: merchantId }, number) => {
        const status = STATES[number % STATES.length]!;
        const createTime = time(-20 - 3 * number);
        // Only what came on paper is looked through here.
        const isPaper = status === 'WAIT_APPROVE' || number % 2 === 1;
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
