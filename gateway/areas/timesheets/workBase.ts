import dayjs from 'dayjs';
import type { Call } from '../../Area';
import { where } from '../../lists';
import { fullAddress } from '../../model/addresses';
import { customerOf } from '../customers/customerRecord';
import { merchantName } from '../merchants/Merchant';
import { orderCode } from '../orders/orderRecord';
import { merchantOrderOf } from '../site/orderOfSite';
import type { ServiceDevice } from '../site/ServiceDevice';

/** The agreed end of a lease, for machines without an exit application. */
const agreedEnd = (begin?: string, days?: number | string | null) =>
  begin &&
  dayjs(begin)
    .add(Number(days ?? 0), 'day')
    .format('YYYY-MM-DD HH:mm:ss');

/** The fields that all timesheets of a machine have in common: its site, its customer and its lease. */
export function workBase(call: Call, device: ServiceDevice) {
  const { model } = call;
  const { id, orderId, subletId, enter, exit, serialNumber, qrCode } = device;
  const { opportunityId, merchantId, devices } = model.subletOrders.get(subletId);
  const { customerId, projectId, cooperationMode } = model.opportunities.get(opportunityId);
  const { projectName, projectAddr } = model.projects.get(projectId);
  const { deviceName, deviceCategoryName, leasingDays } = devices[0] ?? {};
  const [order] = where(model.customerOrders.all, { id: orderId });
  return {
    workBaseInfoId: id,
    customerId,
    lesseeName: customerOf(call, customerId).name,
    merchantId,
    rentName: merchantName(model, model.merchants.get(merchantId)),
    projectName,
    deliveryPlace: fullAddress(projectAddr),
    cooperationMode,
    orderType: order?.replacedOrderId ? 'TRANSFER_ENTERPRISE' : 'ORDINARY',
    relationCustomerOrderCode: orderCode(order?.replacedOrderId),
    tenantOrderCode: orderCode(merchantOrderOf(model, device)?.id),
    serviceDeviceCode: `FW${id}`,
    deviceName,
    deviceCategoryName,
    qrCode,
    serialNumber,
    preEntryTime: enter.preEntryTime,
    preLeaveTime: exit.preLeaveTime ?? agreedEnd(enter.preEntryTime, leasingDays),
    leaseBeginTime: enter.leaseBeginTime,
    leaseEndTime: exit.leaseEndTime,
  };
}
