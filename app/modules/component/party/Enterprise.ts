import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { LetterGroup, LetterQuery } from '@/kit/choosing/LetterGroup';
import type { EnterpriseTag } from './reasonedTags';

declare module '@/api/Calls' {
  interface Calls {
    'enterprise.pageByName': (query: PagedQuery & { name?: string }) => PagedResult<Enterprise>;
    /** Answers with the id of the new one. */
    'enterprise.add': (form: EnterpriseForm) => string;
    /** Refuses a name that another enterprise has. */
    'enterprise.checkExists': (query: { name: string }) => void;
    /** Refuses what the public registry knows otherwise. */
    'enterprise.threeCheck': (form: EnterpriseForm) => void;
    /** Takes over what has changed in the registry; true when something has. */
    'enterprise.checkUpdate': (query: { id: string }) => boolean;
    'enterprise.getEnterpriseTags': (query: { unifiedSocialCreditCode?: string }) => EnterpriseTag[];
    'customer.enterpriseGroupList': (query: LetterQuery) => LetterGroup<Enterprise>[];
  }
}

/** What is sent of an enterprise. */
export interface EnterpriseForm extends Omit<Enterprise, 'id'> {
  /** Only of one that is there already. */
  id?: string;
  /** The legal person's identity card. The server keeps the portrait as its back, and the emblem as its front. */
  idCardBack?: FileAttachment[];
  idCardFront?: FileAttachment[];
  registeredCapital?: string;
  /** In 10 000 yuan, as is what it owns. */
  paidInCapital?: number | string;
  totalAssets?: number | string;
  registerYears?: number | string;
  /** In percent. */
  ratioOfLiabilities?: number | string;
}

/** A company as the operator knows it. */
export interface Enterprise {
  id: string;
  name: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
}
