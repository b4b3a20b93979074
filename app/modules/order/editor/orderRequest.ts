import { pick } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { OrderRecord } from '../OrderRecord';
import { isIntermediary } from '../orderState';
import type { OrderCreateParams, OrderDraft } from './OrderDraft';
import { servesPerson } from './orderFields';

/** What is sent of an order; machines and terms are known by its opportunity. */
export function orderRequest(
  draft: OrderDraft,
  params: OrderCreateParams,
  values: FormValues,
): Record<string, unknown> {
  const { side, terms, contract } = draft;
  const { businessId, signMethod, transferEnterpriseOrderData: transfer } = params;
  const contractId = contract?.contractId;
  const lessor = ['partyAContacts', 'partyAPhone'];
  const lessee = ['partyBContacts', 'partyBPhone'];

  if (side === 'tenant') {
    const site = servesPerson(draft)
      ? ['customerContactName', 'customerContactPhone']
      : ['partyBContactName', 'partyBContactPhone'];
    const basic = {
      ...pick(values, [...lessor, ...lessee, ...site]),
      contractId,
      contractCode: contract?.contractCode,
    };
    // The part that the merchant supplies, or the order that is changed.
    return { basic, businessSubId: terms.id, signMethod };
  }

  const people = pick(values, ['authorizers', ...lessor]);
  if (side === 'league') return { businessId, contractId, ...people };
  return {
    ...{ businessId, contractId, signMethod },
    ...people,
    ...(isIntermediary(terms as OrderRecord) && pick(values, lessee)),
    ...(transfer?.need && pick(transfer, ['sourceCustomerOrderId', 'customerId'])),
  };
}

/** Freight there and back. */
const FREIGHT = ['3', '5'];

interface Cost {
  costId?: string;
  undertakeObjectCode?: string;
  money?: number;
}

/** A merchant whose machines are fetched pays no freight. */
export const withoutFreight = <Row extends Cost>(costs: readonly Row[], deliveryMethod?: string): Row[] =>
  costs.map(cost =>
    deliveryMethod === 'LESSEE' &&
    cost.undertakeObjectCode === 'PARTY_B' &&
    FREIGHT.includes(String(cost.costId))
      ? { ...cost, money: 0 }
      : cost,
  );
