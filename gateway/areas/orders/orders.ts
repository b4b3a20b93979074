import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import { type PageQuery, page } from '../../lists';
import type { CustomerOrder } from './CustomerOrder';
import { customerOf } from '../customers/customerRecord';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { dictText } from '../lookUps/dictionaries';
import { salesAreaOf } from '../people/salesRegions';
import { findUser } from '../people/users';
import { currentCode, newCode } from '../payments/payments';
import { requireCode } from '../../refuse';
import { OPERATOR } from './OPERATOR';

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

interface CodeRequest {
  customerOrderId: string;
  amount: number;
}

/** An order of a customer whom the caller may see. */
function orderOf(call: Call, id: string) {
  const order = call.model.customerOrders.get(id);
  readableCustomer(call, order.customerId);
  return order;
}

function leagueOrderOf(call: Call, id: string) {
  const order = call.model.leagueOrders.get(id);
  const { customerId } = call.model.opportunities.get(order.opportunityId);
  readableCustomer(call, customerId);
  return { ...order, customerId };
}

function details(call: Call, order: { id: string; customerId: string }) {
  const { name, nature, contractSignerName } = customerOf(call, order.customerId);
  return {
    ...order,
    code: `DD${order.id}`,
    basic: { partyAName: OPERATOR, partyBName: name },
    orderCustomerInfoVo: { nature, contractSignerName },
  };
}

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

    'order.customerOrderDetails': (call, { id }: { id: string }) => details(call, orderOf(call, id)),
    'order.customerOrderQCode': (call, { customerOrderId }: CodeRequest) =>
      currentCode(call, orderOf(call, customerOrderId)),
    'order.customerOrderSetQCode': (call, { customerOrderId, amount }: CodeRequest) =>
      newCode(call, orderOf(call, customerOrderId), amount),

    'leagueOrder.leagueOrderDetail': (call, { orderId }: { orderId: string }) =>
      details(call, leagueOrderOf(call, orderId)),
    'leagueOrder.customerOrderQCode': (call, { customerOrderId }: CodeRequest) =>
      currentCode(call, leagueOrderOf(call, customerOrderId)),
    'leagueOrder.customerOrderSetQCode': (call, { customerOrderId, amount }: CodeRequest) =>
      newCode(call, leagueOrderOf(call, customerOrderId), amount),
  },
};
