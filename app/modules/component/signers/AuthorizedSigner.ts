/** Somebody who may act for the customer on the site, and sign there. */
export interface AuthorizedSigner {
  /** Who it is, by the name that confirmation sheets have for it, and by that of suspensions. */
  firstContactsId: string;
  contactId: string;
  firstContactsName: string;
  firstContactsPhone: string;
  /** Only those with an identity number can sign. */
  authorizerIdNumber?: string;
}

declare module '@/api/Calls' {
  interface Calls {
    /** With `hideType` 1 only those who may sign. */
    'enter.firstContract': (query: { customerOrderId: string; hideType?: number }) => AuthorizedSigner[];
  }
}
