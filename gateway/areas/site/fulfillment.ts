import { omit, uniqBy } from 'es-toolkit';
import { area, type Call } from '../../Area';
import { search, where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { readableCustomer } from '../customers/customerRights';
import { deviceDetails } from './deviceDetails';
import { deviceRecord } from './deviceRecord';
import { merchantOrderOf } from './orderOfSite';
import { deviceOperator, type ServiceDevice } from './ServiceDevice';
import { siteCodes } from './siteCodes';
import { requireReadable } from './siteRights';

interface DeviceQuery {
  customerOrderId?: string;
  tenantOrderId?: string;
  deviceServiceStatusEnum?: string;
}

/** The machines of an order that have the wanted status, grouped by the lines of the order. */
const byLine =
  (isOn: (model: Model, device: ServiceDevice, query: DeviceQuery) => boolean) =>
  (call: Call, query: DeviceQuery) => {
    const { serviceDevices, subletOrders, opportunities } = call.model;
    const rows = where(serviceDevices.all, { status: query.deviceServiceStatusEnum }).filter(device =>
      isOn(call.model, device, query),
    );
    return uniqBy(rows, ({ subletId }) => subletId).map(({ subletId }) => {
      const sublet = subletOrders.get(subletId);
      const { customerId, devices } = opportunities.get(sublet.opportunityId);
      readableCustomer(call, customerId);
      const [supplied] = sublet.devices;
      // The customer's price differs from the merchant's.
      const line = query.tenantOrderId
        ? supplied
        : devices.find(({ deviceName }) => deviceName === supplied?.deviceName);
      return {
        ...line,
        id: subletId,
        serviceDeviceList: where(rows, { subletId }).map(device => deviceRecord(call.model, device)),
      };
    });
  };

const detail = (call: Call, { serviceDeviceId }: { serviceDeviceId: string }) => {
  const { model } = call;
  const device = model.serviceDevices.get(serviceDeviceId);
  requireReadable(call, device.orderId);
  const details = deviceDetails(call, device);
  const { projectName, projectAddr, provinceName, cityName } = details;
  const { enter, exit } = device;
  return {
    ...details,
    constructionVO: { projectName, provinceName, cityName, projectAddr },
    enterVO: {
      ...enter,
      ...omit(model.vehicles.get(enter.vehicleId), ['id', 'noticeId', 'arriveTime']),
      enterDeliverWayDesc: details.enterDeliverWayDesc,
      // In this response, `enterDeliverRemarks` is the remark. Elsewhere it's the accessories.
      enterDeliverRemarks: enter.enterDeliverDesc,
      refuseEnterImgUrls: enter.refuseEnterFiles,
      logisticsImgUrls: enter.logisticsFiles,
      enterDeliverImgUrls: enter.deliverFiles,
      enterNoticeInfoId: enter.noticeId,
      enterNoticeInfoCode: siteCodes.enter.notice(enter.noticeId),
      enterConfirmInfoId: details.enterConfirmId,
      enterConfirmInfoCode: details.enterConfirmCode,
    },
    exitVO: {
      ...exit,
      exitDeliverWayDesc: details.exitDeliverWayDesc,
      exitDeviceImgUrls: exit.exitDeliverFiles,
      exitNoticeInfoId: details.exitNoticeId,
      exitNoticeInfoCode: details.exitNoticeCode,
      exitConfirmInfoId: details.exitConfirmId,
      exitConfirmInfoCode: details.exitConfirmCode,
    },
  };
};

/** The machine operators of a merchant. */
const peopleOf = (model: Model, merchantId: string, text?: string) =>
  search(
    model.operators.all.filter(({ tenantIds }) => tenantIds.includes(merchantId)).map(deviceOperator),
    text,
    ['operatorName', 'operatorPhone'],
  );

/** The machines of an order, from their departure until their return (履约). */
export const fulfillment = area({
  title: '履约',
  handlers: {
    'order.fulfillmentList': byLine(
      (_model, { orderId }, { customerOrderId }) => orderId === customerOrderId,
    ),
    'order.fulfillmentTenantList': byLine(
      (model, device, { tenantOrderId }) => merchantOrderOf(model, device)?.id === tenantOrderId,
    ),
    'order.fulfillmentDetail': detail,
    'order.fulfillmentTenantDetail': detail,

    'order.listServiceOperator': ({ model }, { serviceDeviceId, operatorInfo }) => {
      const { merchantId } = model.subletOrders.get(model.serviceDevices.get(serviceDeviceId).subletId);
      return peopleOf(model, merchantId, operatorInfo).map(({ operatorId: id, ...person }) => ({
        id,
        ...person,
      }));
    },
    'enterConfirm.operatorList': ({ model }, { tenantId, operatorInfo }) =>
      peopleOf(model, model.merchants.get(tenantId).id, operatorInfo),
    'order.addServiceOperator': ({ model }, { serviceDeviceId, dtoList }) => {
      if (!dtoList.length) refuse('请选择机手');
      const device = model.serviceDevices.get(serviceDeviceId);
      const added = dtoList.map(({ id }) => deviceOperator(model.operators.get(id as string)));
      device.operators = uniqBy([...device.operators, ...added], ({ operatorId }) => operatorId);
    },
  },
});
