/** A person who may act for the customer on the site, and sign there. */
export interface AuthorizedSigner {
  /** The person's id, under two names: confirmations use the first, suspensions the second. */
  firstContactsId: string;
  contactId: string;
  firstContactsName: string;
  firstContactsPhone: string;
  /** Only people with an identity number can sign. */
  authorizerIdNumber?: string;
}

declare module '@/api/Calls' {
  interface Calls {
    /** With `hideType` 1, it returns only people who may sign. */
    'enter.firstContract': (query: { customerOrderId: string; hideType?: number }) => AuthorizedSigner[];
  }
}
