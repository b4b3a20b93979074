import type { Model } from '../../model/createModel';

/** A customer or a merchant. One who belongs to an enterprise signs for it. */
interface Party {
  enterpriseId?: string;
  signerId: string;
}

/** Whom the operator makes a contract or an order with. What a merchant lets names the customer as well. */
export const partyOf = (
  { customers, merchants }: Model,
  { merchantId, customerId }: { id: string; merchantId?: string; customerId?: string },
): Party => (merchantId ? merchants.get(merchantId) : customers.get(customerId));

/** Whether a customer or a merchant has proved who they are. */
export const isAuthenticated = (
  { enterprises, signers }: Model,
  { enterpriseId, signerId }: Party,
): boolean =>
  (enterpriseId ? enterprises.get(enterpriseId) : signers.get(signerId)).realNameAuth === 'VERIFIED';

/** Whoever signs online proves who they are, and whom they sign for. */
export function authenticate({ enterprises, signers }: Model, { enterpriseId, signerId }: Party): void {
  signers.change(signerId, { realNameAuth: 'VERIFIED' });
  if (enterpriseId) enterprises.change(enterpriseId, { realNameAuth: 'VERIFIED' });
}
