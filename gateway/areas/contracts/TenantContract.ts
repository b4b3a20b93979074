import { Records } from '../../model/Records';
import type { Merchant } from '../merchants/Merchant';
import { subjects } from './subjects';

/** The framework contract that a merchant lets machines under. */
export interface TenantContract {
  id: string;
  merchantId: string;
  /** The operator's company that it is made with. */
  subjectId: string;
  status: 'WAIT_SIGN' | 'HAVE_SIGN' | 'WAIT_APPROVE';
}

const STATES = ['HAVE_SIGN', 'HAVE_SIGN', 'WAIT_APPROVE', 'HAVE_SIGN', 'WAIT_SIGN'] as const;

/** Every sixth merchant has none yet. */
export const tenantContractRecords = (merchants: Merchant[]) =>
  new Records<TenantContract>(
    410001,
    merchants
      .filter((_, number) => number % 6 !== 5)
      .map(({ id: merchantId }, number) => ({
        merchantId,
        subjectId: subjects[0]!.id,
        status: STATES[number % STATES.length]!,
      })),
  );
