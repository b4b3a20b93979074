import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import { divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import { dictText } from '../referenceData/dictionaries';
import type { Model } from '../../model/createModel';

interface Party {
  signerId: string;
  enterpriseId?: string;
}

interface PartyProfile {
  authType?: string;
  personnelSize?: string;
  decisionMakerAge?: string;
}

const isGiven = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value != null && value !== '');

/** The fields that customers and merchants have in common. `needed` has the details that a contract requires. */
export function partyRecord<Profile extends PartyProfile>(
  model: Model,
  { signerId, enterpriseId }: Party,
  addr: MapAddress,
  profile: Profile,
  needed: readonly (keyof Profile | 'idCardNumber')[],
) {
  const signer = model.signers.get(signerId);
  const enterprise = enterpriseId ? model.enterprises.get(enterpriseId) : undefined;
  const known = { ...profile, idCardNumber: signer.idCardNumber };
  const isPerfect = needed.every(field => isGiven(known[field]));
  const infoPerfectStatus = isPerfect ? 'PERFECTED' : 'UN_PERFECTED';

  return {
    name: enterprise?.name ?? signer.name,

    contractSignerId: signerId,
    contractSignerName: signer.name,
    contractSignerPhone: signer.mobile,
    contractSignerIdNumber: signer.idCardNumber,

    enterpriseId,
    enterpriseName: enterprise?.name,
    unifiedSocialCreditCode: enterprise?.unifiedSocialCreditCode,
    legalPerson: enterprise?.legalPerson,
    enterpriseRealNameAuth: enterprise?.realNameAuth,
    enterpriseRealNameAuthDesc: dictText('REAL_NAME_AUTH', enterprise?.realNameAuth),

    ...divisionsOf(addr),
    infoPerfectStatus,
    infoPerfectStatusDesc: dictText('INFO_PERFECT_STATUS', infoPerfectStatus),
    canCreateContract: isPerfect,

    authTypeDesc: dictText('ENTERPRISE_AUTH_TYPE', profile.authType),
    personnelSizeDesc: dictText('PERSONNEL_SIZE', profile.personnelSize),
    decisionMakerAgeDesc: dictText('DECISION_MAKER_AGE', profile.decisionMakerAge),
  };
}

/** The invoice details of a customer or merchant. The name and number of an enterprise are always the current ones. */
export const invoiceRecord = (
  id: string,
  info: InvoiceInfo | undefined,
  { enterpriseName, unifiedSocialCreditCode }: ReturnType<typeof partyRecord>,
): InvoiceInfo | undefined =>
  info && {
    ...info,
    ...(enterpriseName && { invoiceSubject: enterpriseName, txIdNum: unifiedSocialCreditCode }),
    id,
  };
