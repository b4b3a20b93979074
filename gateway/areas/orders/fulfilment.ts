import { uniqBy } from 'es-toolkit';
import { labelOf } from '@/config/enums/enumTable';
import { EXIT_DEVICE_STATUS } from '@/config/enums/exitEnums';
import type { Area, Call, Handler } from '../../Area';
import { search, where } from '../../lists';
import { refuse } from '../../refuse';
import { readableCustomer } from '../customers/customerRights';
import { opportunityRecord } from '../opportunities/opportunityRecord';
import { type DeviceOperator, deviceOperator, type ServiceDevice } from './ServiceDevice';

interface DeviceQuery {
  customerOrderId?: string;
  tenantOrderId?: string;
  deviceServiceStatusEnum?: string;
}

const deviceRow = ({ id, status, enter, exit, ...device }: ServiceDevice) => ({
  ...device,
  serviceDeviceId: id,
  serviceDeviceCode: `FW${id}`,
  status,
  statusDesc: labelOf(EXIT_DEVICE_STATUS, status),
  ...enter,
  preArriveTime: enter.preTime,
  ...exit,
});

/** The machines of an order by what was ordered, those with the wanted state. */
const byLine =
  (onlyOf: (call: Call, query: DeviceQuery) => Partial<ServiceDevice>): Handler =>
  (call, query: DeviceQuery) => {
    const { serviceDevices, subletOrders, opportunities } = call.model;
    const rows = where(serviceDevices.all, { ...onlyOf(call, query), status: query.deviceServiceStatusEnum });
    return uniqBy(rows, ({ subletId }) => subletId).map(({ subletId }) => {
      const sublet = subletOrders.get(subletId);
      const { customerId, devices } = opportunities.get(sublet.opportunityId);
      readableCustomer(call, customerId);
      const [supplied] = sublet.devices;
      // The customer pays another price than the merchant gets.
      const line = query.tenantOrderId
        ? supplied
        : devices.find(({ deviceName }) => deviceName === supplied?.deviceName);
      return { ...line, id: subletId, serviceDeviceList: where(rows, { subletId }).map(deviceRow) };
    });
  };

const detail: Handler = (call, { serviceDeviceId }: { serviceDeviceId: string }) => {
  const { model } = call;
  const device = model.serviceDevices.get(serviceDeviceId);
  const { merchantId, opportunityId, devices } = model.subletOrders.get(device.subletId);
  const opportunity = model.opportunities.get(opportunityId);
  readableCustomer(call, opportunity.customerId);
  const { projectName, projectAddr, provinceName, cityName, districtName } = opportunityRecord(
    call,
    opportunity,
  );
  const { deviceName, leasingModel } = devices[0] ?? {};
  return {
    ...deviceRow(device),
    deviceName,
    leasingModel,
    deviceLeasingTags: [leasingModel === 'WET_LEASE' ? '湿租' : '干租'],
    cityName,
    districtName,
    tenantId: merchantId,
    customerOrderId: device.orderId,
    tenantOrderId: where(model.tenantOrders.all, { subletId: device.subletId })[0]?.id,
    constructionVO: { projectName, provinceName, cityName, projectAddr },
    enterVO: device.enter,
    exitVO: device.exit,
  };
};

/** What becomes of the machines of an order. */
export const fulfilment: Area = {
  title: '履约',
  handlers: {
    'order.fulfillmentList': byLine((_call, { customerOrderId: orderId = 'none' }) => ({ orderId })),
    'order.fulfillmentTenantList': byLine(({ model }, { tenantOrderId }) => ({
      subletId: model.tenantOrders.get(tenantOrderId).subletId,
    })),
    'order.fulfillmentDetail': detail,
    'order.fulfillmentTenantDetail': detail,

    'order.listServiceOperator': (
      { model },
      { serviceDeviceId, operatorInfo }: { serviceDeviceId: string; operatorInfo?: string },
    ) => {
      const { merchantId } = model.subletOrders.get(model.serviceDevices.get(serviceDeviceId).subletId);
      const people = model.operators.all
        .filter(({ tenantIds }) => tenantIds.includes(merchantId))
        .map(deviceOperator);
      return search(people, operatorInfo, ['operatorName', 'operatorPhone']);
    },
    'order.addServiceOperator': (
      { model },
      { serviceDeviceId, dtoList }: { serviceDeviceId: string; dtoList: DeviceOperator[] },
    ) => {
      if (!dtoList.length) refuse('请选择机手');
      const device = model.serviceDevices.get(serviceDeviceId);
      device.operators = uniqBy([...device.operators, ...dtoList], ({ operatorId }) => operatorId);
    },
  },
};
