import type { LetterGroup, LetterQuery } from '../choosing/LetterGroup';

declare module '@/api/Calls' {
  interface Calls {
    'customer.enterpriseGroupList': (query: LetterQuery) => LetterGroup<Enterprise>[];
  }
}

/** A company as the operator knows it. */
export interface Enterprise {
  id: string;
  name: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
}
