import { COMPLETED, hasVerified, isEnterprise, type PartyNature } from '@/modules/component/party/partyCodes';
import type { PartyRow } from '@/modules/component/party/PartyRecord';
import { type EnterpriseTag, reasonedTags } from '@/modules/component/party/reasonedTags';
import type { Tag } from '@/kit/display/TagRow';
import { hyphenatedPlace } from '@/services/formats';

/** A customer as shown in lists and at the top of the details. */
export interface CustomerRow extends PartyRow {
  nature?: PartyNature;
  cooperationStatus?: string;
  cooperationStatusDesc?: string;
  signerAuth?: string;
  signerAuthDesc?: string;
  tags?: EnterpriseTag[] | null;
  salesBdId?: string;
  /** Whether the signed-in user may reassign the customer. */
  isOperateTransfer?: boolean;
}

export const customerPlace = ({ provinceName, cityName, districtName }: CustomerRow) =>
  hyphenatedPlace(provinceName, cityName, districtName);

export const natureText = ({ nature }: CustomerRow) => (isEnterprise(nature) ? '企业员工' : '个人');

const verifiedColor = (state?: string) => (hasVerified(state) ? 'green' : 'brown');

/** Nature, cooperation, a note while the profile is incomplete, and verification. */
export function customerTags(customer: CustomerRow): Tag[] {
  const enterprise = isEnterprise(customer.nature);
  return [
    { name: natureText(customer), color: 'red', reverse: true },
    {
      name: customer.cooperationStatusDesc,
      color: customer.cooperationStatus === 'INTENTION_CUSTOMER' ? 'brown' : 'green',
    },
    customer.infoPerfectStatus !== COMPLETED && { name: customer.infoPerfectStatusDesc, color: 'brown' },
    enterprise
      ? { name: customer.enterpriseRealNameAuthDesc, color: verifiedColor(customer.enterpriseRealNameAuth) }
      : { name: customer.signerAuthDesc, color: verifiedColor(customer.signerAuth) },
  ];
}

export const customerListTags = (customer: CustomerRow): Tag[] => [
  ...customerTags(customer),
  ...reasonedTags(customer.tags),
];
