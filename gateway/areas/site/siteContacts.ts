import { uniqBy } from 'es-toolkit';
import type { AuthorizedSigner } from '@/modules/component/signers/AuthorizedSigner';
import type { LeagueContact } from '@/modules/site/records/NewEnterApply';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { siteOrderOf } from './orderOfSite';

const contact = (id: string, name = '', phone = '', authorizerIdNumber?: string): AuthorizedSigner => ({
  contactId: id,
  firstContactsId: id,
  authorizerIdNumber,
  firstContactsName: name,
  firstContactsPhone: phone,
});

/** The people who may sign for the customer on the site. */
export const signersOf = (model: Model, orderId: string): AuthorizedSigner[] =>
  siteOrderOf(model, orderId).authorizers.map(one =>
    contact(one.id, one.authorizerName, one.authorizerPhone, one.authorizerIdNumber),
  );

/** The contacts of earlier applications, the one that the opportunity names, and the signers. */
export function contactsOf(model: Model, orderId: string): AuthorizedSigner[] {
  const agreed = model.opportunities.get(siteOrderOf(model, orderId).opportunityId);
  const earlier = where(model.enterApplies.all, { orderId }).map(apply =>
    contact(apply.id, apply.firstContactsName, apply.firstContactsPhone),
  );
  const named = contact(orderId, agreed.customerContacts, agreed.customerContactsPhone);
  const signers = signersOf(model, orderId);
  const asSigner = (one: AuthorizedSigner) =>
    signers.find(({ firstContactsPhone }) => firstContactsPhone === one.firstContactsPhone) ?? one;
  return uniqBy(
    [...earlier, named, ...signers].map(asSigner),
    ({ firstContactsPhone }) => firstContactsPhone,
  );
}

/** The same contacts with the field names that joint ventures use. */
export const leagueContacts = (model: Model, orderId: string): LeagueContact[] =>
  contactsOf(model, orderId).map(({ contactId: id, firstContactsName, firstContactsPhone }) => ({
    id,
    contactsName: firstContactsName,
    contactsPhone: firstContactsPhone,
  }));
