declare module '@/api/Calls' {
  interface Calls {
    'customer.authorizerList': (query: { id: string }) => KnownAuthorizer[];
    'customer.addAuthorizer': (form: AuthorizerForm) => void;
    'customer.editAuthorizer': (form: AuthorizerForm & { id: string }) => void;
    'customer.deleteAuthorizer': (query: { id: string }) => void;
  }
}

type KnownAuthorizer = Omit<SiteAuthorizer, 'isSourceOrder' | 'isTransferEnterpriseAuthorizer'>;

/** What users enter about an authorizer. */
export interface AuthorizerForm {
  customerId: string;
  authorizerName: string;
  authorizerIdNumber?: string;
  authorizerPhone: string;
}

/** Somebody who may act for the customer on the building site (现场授权人). */
export interface SiteAuthorizer {
  id: string;
  authorizerName?: string;
  authorizerIdNumber?: string;
  authorizerPhone?: string;
  isSourceOrder?: boolean;
  /** Copied from the personal order that an enterprise order has replaced. */
  isTransferEnterpriseAuthorizer?: boolean;
  /** Has signed the order, and can't be changed. */
  isSigner?: boolean;
}

/** The part of an order that decides who can be named in it, and who can't be removed. */
export interface AuthorizedOrder {
  settlementInvoiceTerms?: { settlementPaymentType?: string | null } | null;
  signMethod?: string | null;
  basic?: { authorizers?: Pick<SiteAuthorizer, 'id'>[] | null } | null;
  /** `need`: this is an enterprise order that replaces a personal one, whose authorizers have to stay. */
  transferEnterpriseOrderData?: { need?: boolean } | null;
}

export const LOCKED = '不可删除原个人签订单的现场授权人';

export const isLocked = (authorizer: SiteAuthorizer, order?: AuthorizedOrder | null): boolean =>
  !!authorizer.isTransferEnterpriseAuthorizer ||
  (!!order?.transferEnterpriseOrderData?.need &&
    !!order.basic?.authorizers?.some(({ id }) => id === authorizer.id));
