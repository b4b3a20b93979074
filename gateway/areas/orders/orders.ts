import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import { type PageQuery, page } from '../../lists';
import type { CustomerOrder } from './CustomerOrder';
import { customerOf } from '../customers/customerRecord';
import { ofReadableCustomers } from '../customers/customerRights';
import { dictText } from '../lookUps/dictionaries';
import { salesAreaOf } from '../people/salesRegions';
import { findUser } from '../people/users';
import { requireCode } from '../../refuse';

const orderRow = (call: Call) => (order: CustomerOrder) => {
  const { id, customerId, projectId, salesBdId, status } = order;
  const customer = customerOf(call, customerId);
  const { projectName, projectAddr } = call.model.projects.get(projectId);
  return {
    ...order,
    code: `DD${id}`,
    customerName: customer.name,
    customerSignerName: customer.contractSignerName,
    customerSignerPhone: customer.contractSignerPhone,
    projectName,
    provinceName: projectAddr.provinceName,
    cityName: projectAddr.cityName,
    districtName: projectAddr.districtName,
    salesBdName: findUser({ id: salesBdId }).realName,
    regionName: salesAreaOf(salesBdId).store?.name,
    statusLabel: dictText('ORDER_SIGNING', status),
  };
};

export const orders: Area = {
  title: '订单',
  handlers: {
    'order.customerOrderPage': (call, { customerId, ...query }: PageQuery & { customerId?: string }) => {
      requireCode(call.user, Authority.menu.order);
      return page(
        ofReadableCustomers(call, call.model.customerOrders.all, customerId).map(orderRow(call)),
        query,
      );
    },
  },
};
