import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { customerOf } from '../customers/customerRecord';
import type { Order, TenantOrder } from '../orders/Order';
import { customerOrderRecord, leagueOrderRecord } from '../orders/orderRecord';
import type { ServiceDevice } from './ServiceDevice';

/** The order of a customer or of a joint venture. */
export function siteOrderOf({ customerOrders, leagueOrders }: Model, id: string) {
  const [order] = where<Order>([...customerOrders.all, ...leagueOrders.all], { id });
  return order ?? refuse('订单不存在');
}

/** The merchant's order for a machine. Machines that were added later belong to the merchant's first order. */
export function merchantOrderOf(model: Model, { subletId }: ServiceDevice): TenantOrder | undefined {
  const { merchantId, opportunityId } = model.subletOrders.get(subletId);
  const { relationBusinessId: first } = model.opportunities.get(opportunityId);
  return where(model.tenantOrders.all, first ? { merchantId, opportunityId: first } : { subletId })[0];
}

/** The fields of an order that every application, notice, confirmation and device repeats. */
export function orderFacts(call: Call, orderId: string) {
  const order = siteOrderOf(call.model, orderId);
  const isLeague = call.model.leagueOrders.all.includes(order);
  const record = isLeague ? leagueOrderRecord(call, order) : customerOrderRecord(call, order);
  const { businessId, customerId, projectName, projectAddr, provinceName, cityName, districtName } = record;
  return {
    businessId,
    customerId,
    projectName,
    projectAddr,
    provinceName,
    cityName,
    districtName,
    businessCode: `SJ${businessId}`,
    customerName: record.customerName,
    customerCode: customerOf(call, customerId).code,
    customerOrderId: orderId,
    customerOrderCode: record.code ?? '',
    orderType: record.orderType,
    relationCustomerOrderCode:
      'relationCustomerOrderCode' in record ? record.relationCustomerOrderCode : undefined,
    partyBName: record.basic.partyBName,
    cooperationMode: record.cooperationMode,
    regionName: record.regionName,
    salesBdName: record.salesBdName,
  };
}
