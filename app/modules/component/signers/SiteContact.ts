/** Somebody who may act for the customer on the site, and sign there. */
export interface SiteContact {
  id: string;
  /** The same as `id`, as are `firstContactsId` and `contactId`. */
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
    'enter.firstContract': (query: { customerOrderId: string; hideType?: number }) => SiteContact[];
  }
}
