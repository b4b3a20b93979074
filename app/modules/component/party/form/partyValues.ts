import type { FormValues } from '@/form/fields';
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
