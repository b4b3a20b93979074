import type { SheetStatus } from '@/modules/site/records/ConfirmationSheet';
import type { SiteDeviceStatus } from '@/modules/site/records/SiteDevice';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { ConfirmationSheet } from './ConfirmationSheet';
import type { ServiceDevice } from './ServiceDevice';

interface Step {
  sheets: 'enterSheets' | 'exitSheets';
  /** The status of machines that wait for the customer's confirmation, and their status after it. */
  waiting: SiteDeviceStatus;
  confirmed: SiteDeviceStatus;
  applyId: (device: ServiceDevice) => string | undefined;
}

/** Customers confirm entries and exits in the same way. Only these names differ. */
const STEPS = {
  enter: {
    sheets: 'enterSheets',
    waiting: 'WAITING_CONFIRM_APPROACH',
    confirmed: 'RENTING',
    applyId: ({ enter }) => enter.applyId,
  },
  exit: {
    sheets: 'exitSheets',
    waiting: 'WAITING_CONFIRM_EXIT',
    confirmed: 'WAITING_EXIT',
    applyId: ({ exit }) => exit.applyId,
  },
} satisfies Record<string, Step>;

export type Direction = keyof typeof STEPS;

export const sheetsOf = (model: Model, direction: Direction) => model[STEPS[direction].sheets];

/** The sheet that a machine is on: its newest one, except that rejected papers don't count. */
export function sheetOf(
  model: Model,
  direction: Direction,
  device: ServiceDevice,
): ConfirmationSheet | undefined {
  if (device.status === 'REFUSE_APPROACH') return undefined;
  return sheetsOf(model, direction).all.find(
    ({ applyId, deviceIds, rejectedReason }) =>
      applyId === STEPS[direction].applyId(device) && deviceIds.includes(device.id) && !rejectedReason,
  );
}

/** The machines that are on this sheet now. A rejected paper still lists the machines that were on it. */
export const devicesOnSheet = (
  model: Model,
  direction: Direction,
  sheet: ConfirmationSheet,
): ServiceDevice[] =>
  sheet.deviceIds
    .map(id => model.serviceDevices.get(id))
    .filter(device => sheet.rejectedReason || sheetOf(model, direction, device) === sheet);

/** Whether the sheet's application has no machines any more, as after it was cancelled. */
export const isObsolete = (model: Model, direction: Direction, { applyId }: ConfirmationSheet): boolean =>
  !model.serviceDevices.all.some(device => STEPS[direction].applyId(device) === applyId);

const awaitsConfirmation = (direction: Direction, { status }: ServiceDevice) =>
  status === STEPS[direction].waiting;

export const isPaperInReview = (model: Model, direction: Direction, device: ServiceDevice): boolean =>
  awaitsConfirmation(direction, device) && !!sheetOf(model, direction, device)?.paper;

export function sheetStatus(model: Model, direction: Direction, sheet: ConfirmationSheet): SheetStatus {
  const devices = devicesOnSheet(model, direction, sheet);
  if (!devices.length || isObsolete(model, direction, sheet)) return 'CANCEL';
  if (sheet.rejectedReason) return 'REJECTED';
  if (devices.some(device => awaitsConfirmation(direction, device)))
    return sheet.paper ? 'WAITING_EXAMINE' : 'WAITING_CONFIRM';
  // The lease ended before the customer confirmed.
  if (!sheet.confirmTime) return 'CANCEL';
  return sheet.isAuto ? 'AUTO' : 'CONFIRMED';
}

/** The machines of an application that the customer has yet to confirm, except for those on a paper under review. */
export const unconfirmedDevices = (model: Model, direction: Direction, applyId: string): ServiceDevice[] =>
  model.serviceDevices.all.filter(
    device =>
      STEPS[direction].applyId(device) === applyId &&
      awaitsConfirmation(direction, device) &&
      !isPaperInReview(model, direction, device),
  );

type Signer = NonNullable<ConfirmationSheet['signer']>;

function confirmDevice(
  model: Model,
  direction: Direction,
  device: ServiceDevice,
  facts: Partial<ConfirmationSheet>,
) {
  const sheet = sheetOf(model, direction, device) ?? refuse('确认单不存在');
  Object.assign(sheet, facts);
  device.status = STEPS[direction].confirmed;
}

/** Confirms for the customer. Without a signer, the system confirms, as the customer hasn't responded in time. */
export function confirm(
  model: Model,
  direction: Direction,
  devices: ServiceDevice[],
  signer: Signer | undefined,
  confirmTime = time(),
): void {
  if (!devices.length) refuse('没有待客户确认的设备');
  for (const device of devices)
    confirmDevice(model, direction, device, { confirmTime, ...(signer ? { signer } : { isAuto: true }) });
}

/** Adds a signed paper. Its machines are locked until the dispatcher has reviewed it. */
export function addPaperSheet(
  model: Model,
  direction: Direction,
  sheet: Omit<ConfirmationSheet, 'id'>,
): ConfirmationSheet {
  const open = unconfirmedDevices(model, direction, sheet.applyId).map(({ id }) => id);
  if (!sheet.deviceIds.every(id => open.includes(id))) refuse('设备状态已变化，请刷新后重试');
  return sheetsOf(model, direction).add(sheet);
}

export function decideSheet(
  model: Model,
  direction: Direction,
  id: string,
  rejectedReason?: string,
  confirmTime = time(),
): void {
  const sheet = sheetsOf(model, direction).get(id);
  if (sheetStatus(model, direction, sheet) !== 'WAITING_EXAMINE') refuse('确认单状态已变化，请刷新后重试');
  if (rejectedReason) sheet.rejectedReason = rejectedReason;
  else
    for (const device of devicesOnSheet(model, direction, sheet))
      confirmDevice(model, direction, device, { confirmTime });
}
