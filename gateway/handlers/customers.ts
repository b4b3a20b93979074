import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../Area';
import { type PageQuery, page, search, where } from '../lists';
import { customerRecord } from '../model/customerRecord';
import { salesRegions } from '../model/salesRegions';
import { requireCode } from '../refuse';

interface CustomerQuery extends PageQuery {
  provinceCode?: string;
  cityCode?: string;
  districtCode?: string;
  salesBdId?: string;
  regionId?: string;
  unionSearch?: string;
}

/** Sales BDs see the customers of their region and those they assist, everybody else sees all. */
export const visibleCustomers = (call: Call) => {
  const all = call.model.customers.all.map(customer => customerRecord(call, customer));
  if (!call.user.roles.includes('SALES_BD')) return all;
  return all.filter(
    ({ isOperateTransfer, cooperateBds }) =>
      isOperateTransfer || cooperateBds.some(({ id }) => id === call.user.id),
  );
};

/** Customers from the first talk to their hand-over. */
export const customers: Area = {
  title: '客户',
  handlers: {
    'customer.listNew': (call, { unionSearch, regionId, ...query }: CustomerQuery) => {
      requireCode(call.user, Authority.menu.customer);
      const { provinceCode, cityCode, districtCode, salesBdId } = query;
      const region = salesRegions.find(({ id }) => id === regionId);
      const inRegion = visibleCustomers(call).filter(row => region?.userIds.includes(row.salesBdId) ?? true);
      const found = where(inRegion, { provinceCode, cityCode, districtCode, salesBdId });
      return page(
        search(found, unionSearch, ['contractSignerName', 'contractSignerPhone', 'enterpriseName']),
        query,
      );
    },

    // Visits, orders and device entries lead here too, so it needs no code of its own.
    'customer.detailsNew': (call, { id }: { id: string }) =>
      customerRecord(call, call.model.customers.get(id)),
  },
};
