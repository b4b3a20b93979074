import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import { PRICES } from '@/modules/business/pages/opportunities/device/prices';
import { priceTwoFloat } from '@/modules/component/values/priceTwoFloat';
import { Records } from '../../model/Records';
import type { Merchant } from '../merchants/Merchant';
import { isScheduled, type Opportunity } from './Opportunity';

/** What is agreed in words of its own. */
export interface FreeTerms {
  otherValuationRemark?: string | null;
  paymentTermsContent?: string | null;
  specialAgreementContent?: string | null;
}

/** The part of an opportunity that one merchant supplies. All else is agreed as with the customer. */
export interface SubletOrder {
  id: string;
  opportunityId: string;
  merchantId: string;
  devices: DeviceDemand[];
  /** Once a lawyer has worded them for this merchant. */
  terms?: FreeTerms;
}

/** What merchants get of a rent. */
const SHARE = 0.85;

const rentedFrom = (line: DeviceDemand): DeviceDemand => ({
  ...line,
  ...Object.fromEntries(
    Object.values(PRICES)
      .flatMap(({ plain, taxed }) => [plain, taxed])
      .map(price => [price, priceTwoFloat((line[price] ?? 0) * SHARE)]),
  ),
});

/** Finds a merchant for each device of an opportunity. */
export const subletsOf = (
  { id: opportunityId, devices }: Opportunity,
  merchants: Merchant[],
): Omit<SubletOrder, 'id'>[] =>
  devices.map((line, number) => ({
    opportunityId,
    merchantId: merchants[(Number(opportunityId) + number) % merchants.length]!.id,
    devices: [rentedFrom(line)],
  }));

export const subletOrderRecords = (opportunities: Opportunity[], merchants: Merchant[]) =>
  new Records<SubletOrder>(
    360001,
    opportunities
      .filter(({ statusCode }) => isScheduled(statusCode))
      .flatMap(opportunity => subletsOf(opportunity, merchants)),
  );
