import type { Company } from './Company';
import { Records } from '../../model/Records';

/** Whether a person or an enterprise has proved who they are. */
export type RealNameAuth = 'VERIFIED' | 'UN_VERIFIED';

/** A company that the operator deals with. */
export interface Enterprise {
  id: string;
  name: string;
  unifiedSocialCreditCode: string;
  legalPerson: string;
  realNameAuth: RealNameAuth;
  /** The stamped letter that was sent in to prove it. */
  letterFileId?: string;
}

/** The first of the registered companies; the others are left to be added. */
export const enterpriseRecords = (companies: Company[]) =>
  new Records<Enterprise>(
    500001,
    companies.slice(0, 30).map(({ name, creditNo, operName }, number) => ({
      name,
      unifiedSocialCreditCode: creditNo,
      legalPerson: operName,
      // Some of those who let machines, and some who rent them.
      realNameAuth: number % 3 === 0 || number % 12 === 5 ? 'VERIFIED' : 'UN_VERIFIED',
    })),
  );

/** These let machines; the others rent them. */
export const isLessor = ({ name }: Enterprise): boolean => name.includes('租赁');
