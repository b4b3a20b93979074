import { sumBy } from 'es-toolkit';
import { labelOf } from '@/config/enums/enumTable';
import { EXIT_DEVICE_STATUS } from '@/config/enums/exitEnums';
import { LEASING_MODEL, VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { DeviceGroup, HandoverWay, SiteDevice } from '@/modules/site/records/SiteDevice';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { deviceCategoryOf } from '../referenceData/deviceCategories';
import { isPaperInReview } from './confirming';
import { machineWith } from './labelledMachines';
import type { ServiceDevice } from './ServiceDevice';

/** The kind of machine that a merchant supplies for an order, and its terms. */
export function lineOf(model: Model, subletId: string) {
  const [line = {}] = model.subletOrders.get(subletId).devices;
  const { deviceName = '', leasingModel = '', valuationWay = '', deviceCategoryId = '' } = line;
  return {
    deviceName,
    leasingModel,
    valuationWay,
    deviceCategoryId,
    deviceCategoryName: line.deviceCategoryName ?? deviceName,
    deviceParameters: (line.deviceParameters ?? []).map(
      ({ deviceParamName, deviceParamValue, unitName }) => ({
        deviceParamName,
        unitName,
        deviceParamValue: String(deviceParamValue),
      }),
    ),
    deviceLeasingTags: [labelOf(LEASING_MODEL, leasingModel), labelOf(VALUATION_WAY, valuationWay)].filter(
      tag => tag !== undefined,
    ),
  };
}

const WAYS: Record<'enter' | 'exit', Record<HandoverWay, string>> = {
  enter: { SCENE: '现场交付', REMOTE: '远程交付' },
  exit: { SCENE: '现场验收交接', REMOTE: '远程验收交接' },
};

function feesOf(model: Model, serviceDeviceId: string): SiteDevice['serviceFee'] {
  const fees = where(model.feeSheets.all, { serviceDeviceId });
  const cents = sumBy(fees, ({ amount }) => Math.round(amount * 100));
  return fees.length ? { num: fees.length, amountTotal: cents / 100, serviceId: serviceDeviceId } : undefined;
}

/** A machine as a row of any list. Lists have different names for the same field, so the row has all of them. */
export function deviceRecord(model: Model, device: ServiceDevice): SiteDevice {
  const { id, orderId, subletId, status, enter, exit, ...machine } = device;
  const line = lineOf(model, subletId);
  const labelled = machineWith(model, device.qrCode);
  const inReview = {
    enter: isPaperInReview(model, 'enter', device),
    exit: isPaperInReview(model, 'exit', device),
  };
  return {
    ...line,
    ...machine,
    deviceName: machine.deviceName ?? line.deviceName,
    ...enter,
    ...exit,
    serviceDeviceId: id,
    serviceDeviceCode: `FW${id}`,
    code: `FW${id}`,
    status,
    statusDesc: labelOf(EXIT_DEVICE_STATUS, status) ?? '',
    deviceFullName: labelled && deviceCategoryOf(labelled.categoryId).name,
    preArriveTime: model.vehicles.get(enter.vehicleId).preTime,
    enterDeliverWayDesc: enter.enterDeliverWay && WAYS.enter[enter.enterDeliverWay],
    exitDeliverWayDesc: exit.exitDeliverWay && WAYS.exit[exit.exitDeliverWay],
    files: exit.exitDeliverFiles ?? enter.deliverFiles ?? enter.logisticsFiles ?? [],
    examineStatus: Number(inReview.enter || inReview.exit),
    auditingPaperEnterConfirm: Number(inReview.enter),
    auditingPaperExitConfirm: Number(inReview.exit),
    // In a joint venture, the store and its customer settle additional fees between themselves.
    canServiceFee: !model.leagueOrders.all.some(order => order.id === orderId),
    serviceFee: feesOf(model, id),
    onlyDeviceInApply:
      !!exit.applyId &&
      model.serviceDevices.all.filter(other => other.exit.applyId === exit.applyId).length === 1,
  };
}

/** Groups the machines by the lines of their orders. */
export function groupByLine(model: Model, devices: ServiceDevice[]): DeviceGroup[] {
  const lines = [...new Set(devices.map(({ subletId }) => subletId))];
  return lines.map(subletId => ({
    id: subletId,
    ...lineOf(model, subletId),
    devices: where(devices, { subletId }).map(device => deviceRecord(model, device)),
  }));
}
