import type { FormValues } from '@/form/fields';
import type { Enterprise } from '../Enterprise';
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

function enterpriseOf(party: PartyRecord): Partial<Enterprise> | undefined {
  const { enterpriseId: id, enterpriseName: name, legalPerson, unifiedSocialCreditCode } = party;
  return id ? { id, name, legalPerson, unifiedSocialCreditCode } : undefined;
}

/** Who signs, for which enterprise, and where they are found, as the form takes it over of a stored party. */
export function partyValues(party: PartyRecord): FormValues {
  const enterprise = enterpriseOf(party);
  return {
    ...signerValues(signerOf(party)),
    ...addressValues(party),
    enterprise,
    ...(enterprise && enterpriseValues(enterprise)),
  };
}
