import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { LetterGroup, LetterQuery } from '@/kit/choosing/LetterGroup';
import type { EnterpriseTag } from './reasonedTags';

declare module '@/api/Calls' {
  interface Calls {
    'enterprise.pageByName': (query: PagedQuery & { name?: string }) => PagedResult<Enterprise>;
    /** Returns the id of the new enterprise. */
    'enterprise.add': (form: EnterpriseForm) => string;
    /** Fails if another enterprise has that name. */
    'enterprise.checkExists': (query: { name: string }) => void;
    /** Fails if the data differs from the public registry. */
    'enterprise.threeCheck': (form: EnterpriseForm) => void;
    /** Updates the enterprise from the registry. Returns true if anything has changed. */
    'enterprise.checkUpdate': (query: { id: string }) => boolean;
    'enterprise.getEnterpriseTags': (query: { unifiedSocialCreditCode?: string }) => EnterpriseTag[];
    'customer.enterpriseGroupList': (query: LetterQuery) => LetterGroup<Enterprise>[];
  }
}

/** What is sent to save or check an enterprise. */
export interface EnterpriseForm extends Omit<Enterprise, 'id'> {
  /** Only for an enterprise that exists already. */
  id?: string;
  /**
   * The legal representative's identity card. The server calls the side with the portrait its back, and the one with
   * the emblem its front.
   */
  idCardBack?: FileAttachment[];
  idCardFront?: FileAttachment[];
  registeredCapital?: string;
  /** In 10,000 yuan, like the total assets. */
  paidInCapital?: number | string;
  totalAssets?: number | string;
  registerYears?: number | string;
  /** In percent. */
  ratioOfLiabilities?: number | string;
}

/** A company in our records. */
export interface Enterprise {
  id: string;
  name: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
}
