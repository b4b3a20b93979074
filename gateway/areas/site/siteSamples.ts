import { where } from '../../lists';
import { date, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { personName } from '../../model/names';
import { freeMachine } from '../devices/BoundDevice';
import { samplePicture } from '../files/samplePicture';
import { heightWorkIds } from '../lookUps/deviceCategories';
import type { Order } from '../orders/Order';
import { confirm } from './confirming';
import { lineOf } from './deviceRecord';
import type { EnterApply, Place } from './EnterApply';
import { applyForMachines, arrive, depart, launch, type Load, notifyMerchants } from './enterRoad';
import { machineWith } from './labelledMachines';
import { deviceOperator, type ServiceDevice } from './ServiceDevice';

const STEPS = ['asked', 'announced', 'departed', 'arrived', 'launched', 'confirmed'] as const;

/** Machines of an order that go together. */
interface Trip {
  /** The place of their order among those that are signed. */
  order: number;
  /** How many there are of each line. */
  lines: number[];
  until: (typeof STEPS)[number];
  /** So many days ago they were expected. */
  days: number;
  /** How many have left, where others are still to follow. */
  sent?: number;
  /** Those of merchants who put labels on their machines carry one. */
  isLabelled?: boolean;
  arrival?: string;
}

/** 350021 and the joint venture 370005 have asked for nothing yet. */
const TRIPS: Trip[] = [
  { order: 6, lines: [1, 1], until: 'confirmed', days: 12, isLabelled: true },
  { order: 0, lines: [4, 1], until: 'confirmed', days: 29, isLabelled: true },
  { order: 1, lines: [2], until: 'departed', days: -1, sent: 1 },
  { order: 1, lines: [2], until: 'launched', days: 2 },
  { order: 2, lines: [1], until: 'confirmed', days: 14, isLabelled: true },
  { order: 2, lines: [1], until: 'arrived', days: 1, isLabelled: true },
  { order: 2, lines: [1, 1], until: 'arrived', days: 1, arrival: '11:40' },
  { order: 2, lines: [1], until: 'announced', days: -2 },
  { order: 3, lines: [4], until: 'confirmed', days: 18 },
  { order: 5, lines: [4], until: 'confirmed', days: 25 },
];

/** A machine of the merchant's gets a label, and waits in the warehouse. Without one there is nobody to put labels on. */
function addLabelled(model: Model, merchantId: string, categoryId: string): string | undefined {
  const { warehouses, boundDevices, deviceLabels } = model;
  const [warehouse] = where(warehouses.all, { merchantId });
  if (!warehouse) return undefined;
  const number = where(boundDevices.all, { merchantId }).length + 1;
  const deviceNo = `SN${merchantId.slice(-3)}${String(number).padStart(4, '0')}`;
  const { id: deviceId } = boundDevices.add(freeMachine(warehouse, categoryId, deviceNo));
  return deviceLabels.add({ qrcodeNo: String(10000001 + deviceLabels.all.length), deviceId }).qrcodeNo;
}

function loadFor(model: Model, { id: placeId, subletId }: Place, isLabelled = false): Load {
  const { merchantId } = model.subletOrders.get(subletId);
  const { deviceCategoryId, leasingModel } = lineOf(model, subletId);
  const operator = model.operators.all.find(({ tenantIds }) => tenantIds.includes(merchantId));
  const qrCode = isLabelled ? addLabelled(model, merchantId, deviceCategoryId) : undefined;
  const number = model.serviceDevices.all.length + 1;
  return {
    ...{ placeId, qrCode },
    serialNumber: machineWith(model, qrCode)?.deviceNo ?? `SN2025${String(number).padStart(4, '0')}`,
    selfNo: number % 3 ? undefined : `${number}号机`,
    operators: operator && leasingModel === 'WET_LEASE' ? [deviceOperator(operator)] : [],
    enterDeviceRemarks: '操作手柄、备用钥匙',
    logisticsFiles: samplePicture('装车'),
  };
}

function askFor(model: Model, order: Order, { lines, days }: Trip): EnterApply {
  const { partyBContactName = '', partyBContactPhone = '' } = order.contacts;
  const { projectId } = model.opportunities.get(order.opportunityId);
  const sublets = where(model.subletOrders.all, { opportunityId: order.opportunityId });
  return applyForMachines(model, {
    orderId: order.id,
    creatorId: order.salesBdId,
    createTime: time(-days - 3),
    deliverBdId: days > 1 ? '1003' : undefined,
    deliveryAddress: model.projects.get(projectId).projectAddr,
    firstContactsName: partyBContactName,
    firstContactsPhone: partyBContactPhone,
    preEntryTime: `${date(-days)} 09:00:00`,
    logisticsAmount: 1600,
    lines: lines.map((num, line) => ({ subletId: sublets[line]!.id, num, unitValue: 60 })),
  });
}

/** What the delivery BD notes when the machine works. */
const handedOver = (device: ServiceDevice) =>
  Object.assign(device.enter, {
    leaseBeginTime: device.enter.preEntryTime,
    enterDeliverWay: 'SCENE',
    enterDeliverRemarks: '遥控器一个',
    enterUsageTime: String(120 + (Number(device.id) % 50)),
    enterDeliverDesc: '外观完好，油量充足',
    arriveVerified: device.qrCode && 'VERIFIED',
    deliverFiles: samplePicture('进场交付'),
  });

/** Sends machines as the app does, with the times that it would have been done at. */
function send(model: Model, order: Order, trip: Trip): void {
  const { until, days, sent, isLabelled, arrival = '08:40' } = trip;
  const hasCome = (step: Trip['until']) => STEPS.indexOf(until) >= STEPS.indexOf(step);
  const { id: applyId } = askFor(model, order, trip);
  if (hasCome('announced')) notifyMerchants(model, applyId, time(-days - 2));

  const devices = where(model.enterNotices.all, { applyId }).flatMap(({ id: noticeId, logisticsMethod }) => {
    if (!hasCome('departed')) return [];
    const number = model.vehicles.all.length;
    const { id: vehicleId } = model.vehicles.add({
      ...{ noticeId, logisticsMethod },
      transportNumber: `沪A${20310 + number}`,
      driverName: personName(150 + number),
      driverPhone: String(13918000000 + number * 3011),
      preTime: `${date(-days)} 08:30:00`,
    });
    const places = where(model.places.all, { noticeId }).slice(0, sent);
    const load = places.flatMap(place =>
      depart(model, vehicleId, [loadFor(model, place, isLabelled)], time(-days - 1)),
    );
    if (hasCome('arrived')) arrive(model, vehicleId, `${date(-days)} ${arrival}:00`);
    return load;
  });

  if (!hasCome('launched')) return;
  devices.forEach(handedOver);
  launch(model, applyId, devices, `${date(-days)} 14:20:00`);
  if (!hasCome('confirmed')) return;
  const [{ authorizerName: name = '', authorizerPhone: phone = '', authorizerIdNumber } = {}] =
    order.authorizers;
  confirm(
    model,
    'enter',
    devices,
    { name, phone, idCardNumber: authorizerIdNumber },
    `${date(-days)} 16:05:00`,
  );
}

const [PLATFORM, CRANE] = [heightWorkIds[1]!, '3021'];

/**
 * Machines that may be sent, from label 10000005 on: two platforms for the order that waits for them, a crane of the same
 * merchant, and both with another merchant, whose dedicated platform on a site the last but one may replace.
 */
const STOCK: [merchantId: string, categoryId: string][] = [
  ['200007', PLATFORM],
  ['200007', PLATFORM],
  ['200007', CRANE],
  ['200005', PLATFORM],
  ['200005', CRANE],
];

/** Machines on the road, each with all that belongs to it. */
export function sendSamples(model: Model): void {
  for (const [merchantId, categoryId] of STOCK) addLabelled(model, merchantId, categoryId);
  const orders = [...model.customerOrders.all, ...model.leagueOrders.all].filter(
    ({ status }) => status === 'COMPLETED_SIGN',
  );
  for (const trip of TRIPS) send(model, orders[trip.order]!, trip);
}
