import type { AuthorizerForm } from '@/form/authorizers/SiteAuthorizer';
import { Records } from '../../model/Records';
import type { Signer } from '../signers/Signer';
import type { Customer } from './Customer';

/** A person who may act for a customer on the site. */
export interface Authorizer extends AuthorizerForm {
  id: string;
}

/** Each sample customer has named their signer, and the first one also two other people. */
export const authorizerRecords = (customers: Customer[], signers: Signer[]) =>
  new Records<Authorizer>(
    820001,
    customers.flatMap(({ id: customerId, signerId }, customerIndex) =>
      signers
        .filter(({ id }, index) => id === signerId || (customerIndex === 0 && (index === 40 || index === 41)))
        .map(({ name, mobile, idCardNumber }) => ({
          customerId,
          authorizerName: name,
          authorizerIdNumber: idCardNumber,
          authorizerPhone: mobile,
        })),
    ),
  );
