import type { FileAttachment } from '@/form/attachments/FileAttachment';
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
  /** Whether its particulars were compared with the public registry. */
  verifyState: 'HAVE_CHECK' | 'TO_CHECK';
  /** The legal person's identity card: the portrait is its back. */
  idCardBack?: FileAttachment[];
  idCardFront?: FileAttachment[];
  registeredCapital?: string;
  /** In 10 000 yuan, as is what it owns. */
  paidInCapital?: string | number;
  totalAssets?: string | number;
  registerYears?: string | number;
  /** In percent. */
  ratioOfLiabilities?: string | number;
}

/** The first of the registered companies; the others are left to be added. */
export const enterpriseRecords = (companies: Company[]) =>
  new Records<Enterprise>(
    500001,
    companies.slice(0, 30).map(({ name, creditNo, operName }, index) => ({
      name,
      unifiedSocialCreditCode: creditNo,
      legalPerson: operName,
      // Some of those who let machines, and some who rent them.
      realNameAuth: index % 3 === 0 || index % 12 === 5 ? 'VERIFIED' : 'UN_VERIFIED',
      verifyState: index % 5 === 4 ? 'TO_CHECK' : 'HAVE_CHECK',
      registeredCapital: index % 2 ? 'FROM_1000' : 'FROM_100',
      registerYears: 3 + (index % 12),
      ...(index % 2 && { paidInCapital: 800, totalAssets: 2600, ratioOfLiabilities: 45 }),
    })),
  );

/** These let machines; the others rent them. */
export const isLessor = ({ name }: Enterprise): boolean => name.includes('租赁');
