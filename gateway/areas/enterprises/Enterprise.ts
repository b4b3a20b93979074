import type { EnterpriseForm } from '@/modules/component/party/Enterprise';
import type { Company } from './Company';
import { Records } from '../../model/Records';

/** Whether the identity of a person or an enterprise is verified. */
export type RealNameAuth = 'VERIFIED' | 'UN_VERIFIED';

/** A company that we deal with. */
export interface Enterprise extends EnterpriseForm {
  id: string;
  unifiedSocialCreditCode: string;
  legalPerson: string;
  realNameAuth: RealNameAuth;
  /** The stamped letter of authorization that was submitted as a proof. */
  letterFileId?: string;
  /** Whether its details were compared with the public registry. */
  verifyState: 'HAVE_CHECK' | 'TO_CHECK';
}

/** Sample enterprises: the first companies of the registry. Users can add the others. */
export const enterpriseRecords = (companies: Company[]) =>
  new Records<Enterprise>(
    500001,
    companies.slice(0, 30).map(({ name, creditNo, operName }, index) => ({
      name,
      unifiedSocialCreditCode: creditNo,
      legalPerson: operName,
      // Some lessors, and some enterprises that rent machines.
      realNameAuth: index % 3 === 0 || index % 12 === 5 ? 'VERIFIED' : 'UN_VERIFIED',
      verifyState: index % 5 === 4 ? 'TO_CHECK' : 'HAVE_CHECK',
      registeredCapital: index % 2 ? 'FROM_1000' : 'FROM_100',
      registerYears: 3 + (index % 12),
      ...(index % 2 && { paidInCapital: 800, totalAssets: 2600, ratioOfLiabilities: 45 }),
    })),
  );

/** Whether the enterprise rents out machines. All others are customers. */
export const isLessor = ({ name }: Enterprise): boolean => name.includes('租赁');
