/** A company as the operator knows it. */
export interface Enterprise {
  id: string;
  name: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
}
