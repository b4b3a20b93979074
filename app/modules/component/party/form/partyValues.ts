import type { FormValues } from '@/form/fields';
import type { Divisions } from '@/services/places/divisions';
import type { Enterprise } from '../Enterprise';
import { addressValues, type PartyAddress } from './partyAddress';
import { enterpriseValues } from './partyFields';
import { signerValues } from './useSignatory';

/** What both sides' records call by the same names. */
interface StoredParty extends Divisions {
  contractSignerId?: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
  contractSignerIdNumber?: string;
  enterpriseId?: string;
  enterpriseName?: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
  addr?: PartyAddress;
}

const signerOf = (party: StoredParty) => ({
  id: party.contractSignerId,
  name: party.contractSignerName ?? '',
  mobile: party.contractSignerPhone,
  idCardNumber: party.contractSignerIdNumber,
});

function enterpriseOf(party: StoredParty): Partial<Enterprise> | undefined {
  const { enterpriseId: id, enterpriseName: name, legalPerson, unifiedSocialCreditCode } = party;
  return id ? { id, name, legalPerson, unifiedSocialCreditCode } : undefined;
}

/** Who signs, for which enterprise, and where they are found, as the form takes it over of a stored party. */
export function partyValues(party: StoredParty): FormValues {
  const enterprise = enterpriseOf(party);
  return {
    ...signerValues(signerOf(party)),
    ...addressValues(party),
    enterprise,
    ...(enterprise && enterpriseValues(enterprise)),
  };
}
