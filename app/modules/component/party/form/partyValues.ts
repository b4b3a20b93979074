import { pick } from 'es-toolkit';
import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { isPersonal, type PartyNature } from '../partyCodes';
import type { PartyRecord } from '../PartyRecord';
import { addressValues } from './partyAddress';
import { enterpriseValues } from './partyFields';
import { signerValues } from './useSignatory';

const signerOf = (party: PartyRecord) => ({
  id: party.contractSignerId,
  name: party.contractSignerName ?? '',
  mobile: party.contractSignerPhone,
  idCardNumber: party.contractSignerIdNumber,
});

/** The form's values for a stored party: its signer, enterprise and address. */
export function partyValues(party: PartyRecord): FormValues {
  const { enterpriseId: id, enterpriseName: name } = party;
  return {
    ...signerValues(signerOf(party)),
    ...addressValues(party),
    enterprise: id ? { id, name } : undefined,
    ...(id && enterpriseValues({ ...party, id, name })),
  };
}

/**
 * Choices that only the forms of enterprises have fields for. Such a field submits the code of the option that it
 * shows. In a person's form, the codes are sent back unchanged.
 */
export const enterpriseChoices = <Party extends object>(
  nature: PartyNature | undefined,
  party: Party,
  keys: readonly (keyof Party & string)[],
): FormValues => (isPersonal(nature) ? pick(party, keys) : storedChoices(party, keys));
