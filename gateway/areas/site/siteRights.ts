import type { SiteQuery } from '@/modules/site/records/SiteApply';
import type { Texts } from '../../declaredHandlers';
import type { Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { readableCustomer, readableCustomers } from '../customers/customerRights';
import { siteOrderOf } from './orderOfSite';
import type { ServiceDevice } from './ServiceDevice';

/** Refuses an order whose customer the user may not see. */
export function requireReadable(call: Call, orderId: string): void {
  readableCustomer(call, siteOrderOf(call.model, orderId).customerId);
}

/** The rows whose customers the user may see. */
export function readableRows<Row>(call: Call, rows: Row[], orderIdOf: (row: Row) => string): Row[] {
  const ids = new Set(readableCustomers(call).map(({ id }) => id));
  return rows.filter(row => ids.has(siteOrderOf(call.model, orderIdOf(row)).customerId));
}

interface ListedRecord {
  status: string;
  deliverBdId?: string;
}

/** A page of applications, notices or confirmations. A `deliverBdId` of 0 selects those without a delivery BD. */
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

/** The machines that a tab of an application or a notice shows. */
export const withStatus = (devices: ServiceDevice[], status: string) =>
  status === 'ALL' ? devices : where(devices, { status });
