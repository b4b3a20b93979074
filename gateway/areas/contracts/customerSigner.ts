import { where } from '../../lists';
import type { Model } from '../../model/createModel';

/** Who signs for a customer with one of our companies. Undefined until a contract is signed. */
export function customerSigner(
  { customerContracts, customers, signers }: Model,
  customerId: string,
  subjectId?: string,
) {
  const signed = where(customerContracts.all, {
    customerId,
    subjectId: subjectId ?? 'none',
    status: 'HAVE_SIGN',
  });
  if (!signed.length) return undefined;
  const { name: singerName, mobile: singerPhone } = signers.get(customers.get(customerId).signerId);
  return { singerName, singerPhone };
}
