import type { Model } from '../../model/createModel';

/** A customer or a merchant. Those with an enterprise sign for it. */
interface Party {
  enterpriseId?: string;
  signerId: string;
}

/** The party of a contract or an order. A merchant's order also has a `customerId`, so `merchantId` comes first. */
export const partyOf = (
  { customers, merchants }: Model,
  { merchantId, customerId }: { id: string; merchantId?: string; customerId?: string },
): Party => (merchantId ? merchants.get(merchantId) : customers.get(customerId));

/** Whether a customer or a merchant is verified. */
export const isAuthenticated = (
  { enterprises, signers }: Model,
  { enterpriseId, signerId }: Party,
): boolean =>
  (enterpriseId ? enterprises.get(enterpriseId) : signers.get(signerId)).realNameAuth === 'VERIFIED';

/** Signing online verifies the signer, and the enterprise that they sign for. */
export function authenticate({ enterprises, signers }: Model, { enterpriseId, signerId }: Party): void {
  signers.change(signerId, { realNameAuth: 'VERIFIED' });
  if (enterpriseId) enterprises.change(enterpriseId, { realNameAuth: 'VERIFIED' });
}
