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

/** Who signs, for which enterprise, and where they are found, as the form takes it over of a stored party. */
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
 * Choices that only enterprises have rows for. A row submits the code of what it shows; without one, a person's codes
 * go back as they came.
 */
export const enterpriseChoices = <Party extends object>(
  nature: PartyNature | undefined,
  party: Party,
  keys: readonly (keyof Party & string)[],
): FormValues => (isPersonal(nature) ? pick(party, keys) : storedChoices(party, keys));
