import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import { Records } from '../../model/Records';
import type { Merchant } from '../merchants/Merchant';
import { isScheduled, type Opportunity } from './Opportunity';
import { sharedPrices } from './rents';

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

/** What merchants get of a rent, in percent. */
const SHARE = 85;

const supplier = (merchants: Merchant[], opportunityId: string, number = 0) =>
  merchants[(Number(opportunityId) + number) % merchants.length]!;

/** Finds a merchant for each device of an opportunity. */
export const subletsOf = (
  { id: opportunityId, devices }: Opportunity,
  merchants: Merchant[],
): Omit<SubletOrder, 'id'>[] =>
  devices.map((line, number) => ({
    opportunityId,
    merchantId: supplier(merchants, opportunityId, number).id,
    devices: [sharedPrices(line, SHARE)],
  }));

export function subletOrderRecords(opportunities: Opportunity[], merchants: Merchant[]) {
  // The last one stands in for whoever has still to give some particulars.
  const ready = merchants.map(merchant => (merchant.invoice ? merchant : merchants.at(-1)!));
  return new Records<SubletOrder>(
    360001,
    opportunities
      .filter(({ statusCode }) => isScheduled(statusCode))
      .flatMap(opportunity => {
        // Machines are added by whoever supplies the first one.
        const { relationBusinessId: first } = opportunity;
        return subletsOf(opportunity, first ? [supplier(ready, first)] : ready);
      }),
  );
}
