import type { SiteQuery } from '@/modules/site/records/SiteApply';
import type { Texts } from '../../declaredHandlers';
import type { Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { readableCustomer, readableCustomers } from '../customers/customerRights';
import { siteOrderOf } from './orderOfSite';
import type { ServiceDevice } from './ServiceDevice';

/** Refuses what belongs to a customer whom the caller may not see. */
export function requireReadable(call: Call, orderId: string): void {
  readableCustomer(call, siteOrderOf(call.model, orderId).customerId);
}

/** Of applies and whatever follows from them, those of customers whom the caller may see. */
export function readableRows<Row>(call: Call, rows: Row[], orderIdOf: (row: Row) => string): Row[] {
  const ids = new Set(readableCustomers(call).map(({ id }) => id));
  return rows.filter(row => ids.has(siteOrderOf(call.model, orderIdOf(row)).customerId));
}

interface ListedRecord {
  status: string;
  deliverBdId?: string;
}

/** A page of applies, notices or sheets. ALL stands for every state, and 0 for no delivery BD. */
export function sitePage<Row extends ListedRecord>(
  rows: Row[],
  query: Texts<SiteQuery>,
  searched: (keyof Row)[],
) {
  const { status, condition, deliverBdId } = query;
  const wanted = where(rows, { status: status === 'ALL' ? undefined : status }).filter(row =>
    String(deliverBdId) === '0' ? !row.deliverBdId : !deliverBdId || row.deliverBdId === String(deliverBdId),
  );
  return paginate(search(wanted, condition, searched), query);
}

/** Of an apply's or a notice's machines, those that a tab shows. */
export const withStatus = (devices: ServiceDevice[], status: string) =>
  status === 'ALL' ? devices : where(devices, { status });
