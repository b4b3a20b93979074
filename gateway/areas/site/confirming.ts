import type { ConfirmationStatus } from '@/modules/site/records/SiteConfirmation';
import type { SiteDeviceStatus } from '@/modules/site/records/SiteDevice';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { SiteConfirmation } from './SiteConfirmation';
import type { ServiceDevice } from './ServiceDevice';

interface Step {
  confirmations: 'enterConfirmations' | 'exitConfirmations';
  /** The status of machines that wait for the customer's confirmation, and their status after it. */
  waiting: SiteDeviceStatus;
  confirmed: SiteDeviceStatus;
  applyId: (device: ServiceDevice) => string | undefined;
}

/** Customers confirm entries and exits in the same way. Only these names differ. */
const STEPS = {
  enter: {
    confirmations: 'enterConfirmations',
    waiting: 'WAITING_CONFIRM_APPROACH',
    confirmed: 'RENTING',
    applyId: ({ enter }) => enter.applyId,
  },
  exit: {
    confirmations: 'exitConfirmations',
    waiting: 'WAITING_CONFIRM_EXIT',
    confirmed: 'WAITING_EXIT',
    applyId: ({ exit }) => exit.applyId,
  },
} satisfies Record<string, Step>;

export type Direction = keyof typeof STEPS;

export const confirmationsOf = (model: Model, direction: Direction) => model[STEPS[direction].confirmations];

/** The confirmation that a machine is in: its newest one, except that rejected papers don't count. */
export function confirmationOf(
  model: Model,
  direction: Direction,
  device: ServiceDevice,
): SiteConfirmation | undefined {
  if (device.status === 'REFUSE_APPROACH') return undefined;
  return confirmationsOf(model, direction).all.find(
    ({ applyId, deviceIds, rejectedReason }) =>
      applyId === STEPS[direction].applyId(device) && deviceIds.includes(device.id) && !rejectedReason,
  );
}

/** The machines that are in this confirmation now. A rejected paper still lists the machines that were on it. */
export const devicesInConfirmation = (
  model: Model,
  direction: Direction,
  confirmation: SiteConfirmation,
): ServiceDevice[] =>
  confirmation.deviceIds
    .map(id => model.serviceDevices.get(id))
    .filter(
      device => confirmation.rejectedReason || confirmationOf(model, direction, device) === confirmation,
    );

/** Whether the confirmation's application has no machines any more, as after it was cancelled. */
export const isObsolete = (model: Model, direction: Direction, { applyId }: SiteConfirmation): boolean =>
  !model.serviceDevices.all.some(device => STEPS[direction].applyId(device) === applyId);

const awaitsConfirmation = (direction: Direction, { status }: ServiceDevice) =>
  status === STEPS[direction].waiting;

export const isPaperInReview = (model: Model, direction: Direction, device: ServiceDevice): boolean =>
  awaitsConfirmation(direction, device) && !!confirmationOf(model, direction, device)?.paper;

export function confirmationStatus(
  model: Model,
  direction: Direction,
  confirmation: SiteConfirmation,
): ConfirmationStatus {
  const devices = devicesInConfirmation(model, direction, confirmation);
  if (!devices.length || isObsolete(model, direction, confirmation)) return 'CANCEL';
  if (confirmation.rejectedReason) return 'REJECTED';
  if (devices.some(device => awaitsConfirmation(direction, device)))
    return confirmation.paper ? 'WAITING_EXAMINE' : 'WAITING_CONFIRM';
  // The lease ended before the customer confirmed.
  if (!confirmation.confirmTime) return 'CANCEL';
  return confirmation.isAuto ? 'AUTO' : 'CONFIRMED';
}

/** The machines of an application that the customer has yet to confirm, except for those on a paper under review. */
export const unconfirmedDevices = (model: Model, direction: Direction, applyId: string): ServiceDevice[] =>
  model.serviceDevices.all.filter(
    device =>
      STEPS[direction].applyId(device) === applyId &&
      awaitsConfirmation(direction, device) &&
      !isPaperInReview(model, direction, device),
  );

type Signer = NonNullable<SiteConfirmation['signer']>;

function confirmDevice(
  model: Model,
  direction: Direction,
  device: ServiceDevice,
  facts: Partial<SiteConfirmation>,
) {
  const confirmation = confirmationOf(model, direction, device) ?? refuse('确认单不存在');
  Object.assign(confirmation, facts);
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
export function addPaperConfirmation(
  model: Model,
  direction: Direction,
  confirmation: Omit<SiteConfirmation, 'id'>,
): SiteConfirmation {
  const open = unconfirmedDevices(model, direction, confirmation.applyId).map(({ id }) => id);
  if (!confirmation.deviceIds.every(id => open.includes(id))) refuse('设备状态已变化，请刷新后重试');
  return confirmationsOf(model, direction).add(confirmation);
}

export function decideConfirmation(
  model: Model,
  direction: Direction,
  id: string,
  rejectedReason?: string,
  confirmTime = time(),
): void {
  const confirmation = confirmationsOf(model, direction).get(id);
  if (confirmationStatus(model, direction, confirmation) !== 'WAITING_EXAMINE')
    refuse('确认单状态已变化，请刷新后重试');
  if (rejectedReason) confirmation.rejectedReason = rejectedReason;
  else
    for (const device of devicesInConfirmation(model, direction, confirmation))
      confirmDevice(model, direction, device, { confirmTime });
}
