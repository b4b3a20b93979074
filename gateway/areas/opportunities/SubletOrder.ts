import { partition } from 'es-toolkit';
import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import { Records } from '../../model/Records';
import type { Merchant } from '../merchants/Merchant';
import { isScheduled, type Opportunity } from './Opportunity';
import { sharedPrices } from './rents';

/** The terms that are free text. */
export interface FreeTerms {
  otherValuationRemark?: string | null;
  paymentTermsContent?: string | null;
  specialAgreementContent?: string | null;
}

/** The part of an opportunity that one merchant supplies. All other terms are those that the customer has. */
export interface SubletOrder {
  id: string;
  opportunityId: string;
  merchantId: string;
  devices: DeviceDemand[];
  /** The lawyers' wording for this merchant, if there is one. */
  terms?: FreeTerms;
}

/** The merchant's share of the rent in percent. */
const SHARE = 85;

/** Finds a merchant for each device. Machines that are added come from the merchant who supplies the first one. */
export function subletsOf(
  { id: opportunityId, relationBusinessId, devices }: Opportunity,
  merchants: Merchant[],
  former: Omit<SubletOrder, 'id'>[],
): Omit<SubletOrder, 'id'>[] {
  const first = former.find(part => part.opportunityId === relationBusinessId);
  return devices.map((line, index) => ({
    opportunityId,
    merchantId: first?.merchantId ?? merchants[(Number(opportunityId) + index) % merchants.length]!.id,
    devices: [sharedPrices(line, SHARE)],
  }));
}

export function subletOrderRecords(opportunities: Opportunity[], merchants: Merchant[]) {
  // The last merchant takes the place of those whose details are incomplete.
  const ready = merchants.map(merchant => (merchant.invoice ? merchant : merchants.at(-1)!));
  const scheduled = opportunities.filter(({ statusCode }) => isScheduled(statusCode));
  const [added, ordinary] = partition(scheduled, ({ relationBusinessId }) => !!relationBusinessId);
  const parts = ordinary.flatMap(opportunity => subletsOf(opportunity, ready, []));
  return new Records<SubletOrder>(360001, [
    ...parts,
    ...added.flatMap(opportunity => subletsOf(opportunity, ready, parts)),
  ]);
}
