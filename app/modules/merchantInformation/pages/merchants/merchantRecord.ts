import { COMPLETED, isPersonal, type PartyNature } from '@/modules/component/party/partyCodes';
import type { PartyRow } from '@/modules/component/party/PartyRecord';
import { colorBy } from '@/kit/display/colorBy';
import type { Tag } from '@/kit/display/TagRow';

/** A merchant as shown in lists and at the top of the details. */
export interface MerchantRow extends PartyRow {
  property?: PartyNature;
  propertyName?: string;
  tenantStatus?: string;
  tenantStatusDesc?: string;
  personalRealNameAuth?: string;
  personalRealNameAuthDesc?: string;
  /** The names of the device categories in stock. */
  deviceCategoryName?: string;
  rentableDeviceNum?: number;
}

const stateColor = colorBy({
  brown: ['NOT_COOPERATION_TENANT', 'UN_VERIFIED', 'ALREADY_CREATED_ACCOUNT'],
  green: ['SIGNED_TENANT', 'COOPERATED_TENANT', 'VERIFIED'],
});

const stateTag = (name?: string, state?: string): Tag => ({ name, color: stateColor(state) });

/** Nature, cooperation, a note while the profile is incomplete, and verification. */
export const merchantTags = (merchant: MerchantRow): Tag[] => [
  { name: merchant.propertyName, color: 'brownbackground' },
  stateTag(merchant.tenantStatusDesc, merchant.tenantStatus),
  merchant.infoPerfectStatus !== COMPLETED && { name: merchant.infoPerfectStatusDesc, color: 'brown' },
  isPersonal(merchant.property)
    ? stateTag(merchant.personalRealNameAuthDesc, merchant.personalRealNameAuth)
    : stateTag(merchant.enterpriseRealNameAuthDesc, merchant.enterpriseRealNameAuth),
];
