import { orderBy } from 'es-toolkit';
import { where } from '../../lists';
import { date, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { personName } from '../../model/names';
import { freeMachine } from '../devices/BoundDevice';
import { samplePicture } from '../files/samplePicture';
import { heightWorkIds } from '../referenceData/deviceCategories';
import type { Order } from '../orders/Order';
import { confirm, decideConfirmation, type Direction, addPaperConfirmation } from './confirming';
import { lineOf } from './deviceRecord';
import type { EnterApply, AwaitedMachine } from './EnterApply';
import {
  applyForMachines,
  arrive,
  cancelApply,
  depart,
  requestEntryConfirmation,
  type LoadedMachine,
  notifyMerchants,
  sendBack,
} from './enterWorkflow';
import {
  applyForExit,
  cancelExit,
  returnMachines,
  requestExitConfirmation,
  notifyMerchantsOfExit,
} from './exitWorkflow';
import { machineWith } from './labelledMachines';
import { deviceOperator, type ServiceDevice } from './ServiceDevice';

const STEPS = ['asked', 'announced', 'departed', 'arrived', 'launched', 'confirmed'] as const;

/** The result of a signed paper. AUTO: the customer didn't respond in time, so the system confirmed. */
type Answer = 'REVIEW' | 'REJECTED' | 'PAPER' | 'AUTO';

/** Machines of an order that come together. */
interface SampleEntry {
  /** The index of the order among the signed ones. */
  order: number;
  /** The number of machines from each line of the order. */
  lines: number[];
  until: (typeof STEPS)[number];
  /** How many days ago the machines were expected. A negative number lies in the future. */
  days: number;
  /** How many machines have departed, if others are still to follow. */
  sent?: number;
  /** The machines have labels, if their merchant has a warehouse. */
  isLabelled?: boolean;
  arrival?: string;
  answer?: Answer;
  ends?: 'REFUSED' | 'CANCELLED';
}

/** Order DD350021 and the joint venture DD370005 have no applications yet. */
const SAMPLE_ENTRIES: SampleEntry[] = [
  { order: 6, lines: [1, 3], until: 'confirmed', days: 12, isLabelled: true },
  { order: 6, lines: [1], until: 'confirmed', days: 10 },
  { order: 6, lines: [1], until: 'departed', days: -1 },
  { order: 0, lines: [4, 1], until: 'confirmed', days: 37, isLabelled: true },
  { order: 1, lines: [2], until: 'departed', days: -1, sent: 1 },
  { order: 1, lines: [1], until: 'launched', days: 2 },
  { order: 1, lines: [1], until: 'launched', days: 3, answer: 'REVIEW' },
  { order: 2, lines: [1], until: 'confirmed', days: 14, isLabelled: true },
  { order: 2, lines: [1], until: 'arrived', days: 1, isLabelled: true },
  { order: 2, lines: [1], until: 'arrived', days: 1, arrival: '11:40' },
  { order: 2, lines: [1], until: 'arrived', days: 2, ends: 'REFUSED' },
  { order: 2, lines: [0, 1], until: 'announced', days: -2 },
  { order: 3, lines: [3], until: 'confirmed', days: 18, answer: 'AUTO' },
  { order: 3, lines: [1], until: 'launched', days: 4, answer: 'REJECTED' },
  { order: 5, lines: [4], until: 'confirmed', days: 25, answer: 'PAPER' },
  { order: 5, lines: [1], until: 'asked', days: 20, ends: 'CANCELLED' },
];

const EXIT_STEPS = ['asked', 'announced', 'launched', 'confirmed', 'home'] as const;

/** Machines of an order that leave together. */
interface SampleExit {
  order: number;
  num: number;
  until: (typeof EXIT_STEPS)[number];
  /** How many days ago the lease ended. A negative number lies in the future. */
  days: number;
  answer?: Answer;
  claim?: number;
  isCancelled?: boolean;
}

const SAMPLE_EXITS: SampleExit[] = [
  { order: 6, num: 1, until: 'home', days: 2 },
  { order: 0, num: 1, until: 'announced', days: 0 },
  { order: 3, num: 1, until: 'asked', days: -3 },
  { order: 3, num: 1, until: 'launched', days: 1, answer: 'REVIEW' },
  { order: 3, num: 1, until: 'launched', days: 1, answer: 'REJECTED' },
  { order: 5, num: 1, until: 'launched', days: 2, isCancelled: true },
  { order: 5, num: 1, until: 'launched', days: 1, claim: 1200 },
  { order: 5, num: 1, until: 'confirmed', days: 2, answer: 'AUTO' },
  { order: 5, num: 1, until: 'home', days: 4, answer: 'PAPER' },
];

/** Puts a labelled machine into the merchant's warehouse, and returns its label. Without a warehouse there is none. */
function addLabelled(model: Model, merchantId: string, categoryId: string): string | undefined {
  const { warehouses, boundDevices, deviceLabels } = model;
  const [warehouse] = where(warehouses.all, { merchantId });
  if (!warehouse) return undefined;
  const number = where(boundDevices.all, { merchantId }).length + 1;
  const deviceNo = `SN${merchantId.slice(-3)}${String(number).padStart(4, '0')}`;
  const { id: deviceId } = boundDevices.add(freeMachine(warehouse, categoryId, deviceNo));
  return deviceLabels.add({ qrcodeNo: String(10000001 + deviceLabels.all.length), deviceId }).qrcodeNo;
}

function loadFor(
  model: Model,
  { id: awaitedMachineId, subletId }: AwaitedMachine,
  isLabelled = false,
): LoadedMachine {
  const { merchantId } = model.subletOrders.get(subletId);
  const { deviceCategoryId, leasingModel } = lineOf(model, subletId);
  // Nobody works on two machines at once.
  const operator = model.operators.all.find(
    ({ id, tenantIds }) =>
      tenantIds.includes(merchantId) &&
      !model.serviceDevices.all.some(({ operators }) =>
        operators.some(({ operatorId }) => operatorId === id),
      ),
  );
  const qrCode = isLabelled ? addLabelled(model, merchantId, deviceCategoryId) : undefined;
  const number = model.serviceDevices.all.length + 1;
  return {
    awaitedMachineId,
    qrCode,
    serialNumber: machineWith(model, qrCode)?.deviceNo ?? `SN2025${String(number).padStart(4, '0')}`,
    selfNo: number % 3 ? undefined : `${number}号机`,
    operators: operator && leasingModel === 'WET_LEASE' ? [deviceOperator(operator)] : [],
    enterDeviceRemarks: '操作手柄、备用钥匙',
    logisticsFiles: samplePicture('装车'),
  };
}

function addApply(model: Model, order: Order, { lines, days }: SampleEntry): EnterApply {
  const { projectId, customerContacts, customerContactsPhone } = model.opportunities.get(order.opportunityId);
  const sublets = where(model.subletOrders.all, { opportunityId: order.opportunityId });
  return applyForMachines(model, {
    orderId: order.id,
    creatorId: order.salesBdId,
    createTime: time(-days - 3),
    deliverBdId: days > 1 ? '1003' : undefined,
    deliveryAddress: model.projects.get(projectId).projectAddr,
    firstContactsName: customerContacts,
    firstContactsPhone: customerContactsPhone,
    preEntryTime: `${date(-days)} 09:00:00`,
    logisticsAmount: 1600,
    lines: lines
      .map((num, line) => ({ subletId: sublets[line]!.id, num, unitValue: 60 }))
      .filter(({ num }) => num),
  });
}

/** Adds what the delivery BD enters at the handover. */
const recordHandover = (device: ServiceDevice) =>
  Object.assign(device.enter, {
    leaseBeginTime: device.enter.preEntryTime,
    enterDeliverWay: 'SCENE',
    enterDeliverRemarks: '遥控器一个',
    enterUsageTime: String(120 + (Number(device.id) % 50)),
    enterDeliverDesc: '外观完好，油量充足',
    enterRemarks: '由东门进场',
    arriveVerified: device.qrCode && 'VERIFIED',
    deliverFiles: samplePicture('进场交付'),
  });

/** Brings machines to a site by the same steps as the app, at the times that the sample says. */
function addEntry(model: Model, order: Order, trip: SampleEntry): void {
  const { until, days, sent, isLabelled, arrival = '08:40' } = trip;
  const hasReached = (step: SampleEntry['until']) => STEPS.indexOf(until) >= STEPS.indexOf(step);
  const { id: applyId } = addApply(model, order, trip);
  if (hasReached('announced')) notifyMerchants(model, applyId, time(-days - 2));

  const devices = where(model.enterNotices.all, { applyId }).flatMap(({ id: noticeId, logisticsMethod }) => {
    if (!hasReached('departed')) return [];
    const number = model.vehicles.all.length;
    const { id: vehicleId } = model.vehicles.add({
      noticeId,
      logisticsMethod,
      transportNumber: `沪A${20310 + number}`,
      driverName: personName(150 + number),
      driverPhone: String(13918000000 + number * 3011),
      urgentPhone: String(13919000000 + number * 3011),
      preTime: `${date(-days)} 08:30:00`,
    });
    const awaited = where(model.awaitedMachines.all, { noticeId }).slice(0, sent);
    const load = awaited.flatMap(machine =>
      depart(model, vehicleId, [loadFor(model, machine, isLabelled)], time(-days - 1)),
    );
    if (hasReached('arrived')) arrive(model, vehicleId, `${date(-days)} ${arrival}:00`);
    return load;
  });

  const [device] = devices;
  if (trip.ends === 'CANCELLED') cancelApply(model, applyId);
  if (trip.ends === 'REFUSED' && device)
    sendBack(model, device, { refuseEnterRemarks: '设备故障', refuseEnterFiles: samplePicture('漏油') });
  if (!hasReached('launched')) return;
  devices.forEach(recordHandover);
  requestEntryConfirmation(model, applyId, devices, `${date(-days)} 14:20:00`);
  addResponse(model, 'enter', order, devices, { ...trip, isConfirmed: until === 'confirmed' });
}

interface SampleResponse {
  answer?: Answer;
  isConfirmed: boolean;
  days: number;
}

/** The time of day when customers respond, some time after they were asked. */
const RESPONSE_TIME: Record<Direction, string> = { enter: '16:05:00', exit: '18:05:00' };

/** Adds the customer's response to a confirmation request, and the dispatcher's to a signed paper. */
function addResponse(
  model: Model,
  direction: Direction,
  order: Order,
  devices: ServiceDevice[],
  reply: SampleResponse,
): void {
  const confirmTime = `${date(-reply.days)} ${RESPONSE_TIME[direction]}`;
  const [{ authorizerName: name = '', authorizerPhone: phone = '', authorizerIdNumber } = {}] =
    order.authorizers;
  const signer = { name, phone, idCardNumber: authorizerIdNumber };
  if (!reply.answer || reply.answer === 'AUTO') {
    const isSigned = reply.answer !== 'AUTO';
    if (reply.isConfirmed) confirm(model, direction, devices, isSigned ? signer : undefined, confirmTime);
    return;
  }
  const { id } = addPaperConfirmation(model, direction, {
    applyId: devices[0]![direction].applyId!,
    deviceIds: devices.map(device => device.id),
    paper: samplePicture('签字的确认单'),
    signer,
    createTime: confirmTime,
  });
  if (reply.answer === 'REJECTED') decideConfirmation(model, direction, id, '照片不清晰，请重新上传');
  if (reply.answer === 'PAPER') decideConfirmation(model, direction, id, undefined, confirmTime);
}

/** Takes machines off a site by the same steps as the app. */
function addExit(model: Model, order: Order, leave: SampleExit): void {
  const { num, until, days, claim } = leave;
  const hasReached = (step: SampleExit['until']) => EXIT_STEPS.indexOf(until) >= EXIT_STEPS.indexOf(step);
  const devices = where(model.serviceDevices.all, { orderId: order.id, status: 'RENTING' }).slice(0, num);
  const { customerContacts, customerContactsPhone } = model.opportunities.get(order.opportunityId);
  const { id: applyId } = applyForExit(
    model,
    {
      orderId: order.id,
      creatorId: order.salesBdId,
      createTime: time(-days - 3),
      deliverBdId: days > 0 ? '1003' : undefined,
      deliveryAddress: model.enterApplies.get(devices[0]!.enter.applyId).deliveryAddress,
      firstContactsName: customerContacts,
      firstContactsPhone: customerContactsPhone,
      preLeaseEndTime: `${date(-days)} 17:00:00`,
      preLeaveTime: `${date(1 - days)} 09:00:00`,
    },
    devices,
  );
  if (hasReached('announced')) notifyMerchantsOfExit(model, applyId, time(-days - 2));
  if (!hasReached('launched')) return;
  for (const { qrCode, exit } of devices)
    Object.assign(exit, {
      exitDeliverWay: 'SCENE',
      exitDeliverRemarks: '遥控器一个',
      exitUsageTime: '260',
      exitDeliverDesc: claim ? '护栏变形' : '外观完好',
      exitRemarks: '由东门离场',
      exitDeliverFiles: samplePicture('退场验收'),
      ...(claim && { isCompensate: true, compensateAmount: claim, compensateReason: '护栏变形，需更换' }),
      leaveVerified: qrCode && 'VERIFIED',
    });
  requestExitConfirmation(model, applyId, devices, `${date(-days)} 17:20:00`);
  addResponse(model, 'exit', order, devices, { ...leave, isConfirmed: hasReached('confirmed') });
  if (leave.isCancelled) cancelExit(model, applyId);
  if (hasReached('home')) returnMachines(model, devices, `${date(1 - days)} 10:00:00`);
}

const [PLATFORM, CRANE] = [heightWorkIds[1]!, '3021'];

/**
 * Labelled machines that are ready to be sent. Their labels begin at 10000005. The first two are for an order that
 * waits for platforms. The fourth may replace a dedicated platform of the same merchant that has arrived on a site.
 */
const STOCK: [merchantId: string, categoryId: string][] = [
  ['200007', PLATFORM],
  ['200007', PLATFORM],
  ['200007', CRANE],
  ['200005', PLATFORM],
  ['200005', CRANE],
];

/** Creates sample entries and exits, with everything that belongs to them. */
export function addSiteSamples(model: Model): void {
  for (const [merchantId, categoryId] of STOCK) addLabelled(model, merchantId, categoryId);
  const orders = [...model.customerOrders.all, ...model.leagueOrders.all].filter(
    ({ status }) => status === 'COMPLETED_SIGN',
  );
  // Lists show the record that was added last at the top.
  for (const trip of orderBy(SAMPLE_ENTRIES, ['days'], ['desc'])) addEntry(model, orders[trip.order]!, trip);
  for (const leave of orderBy(SAMPLE_EXITS, ['days'], ['desc'])) addExit(model, orders[leave.order]!, leave);
}
