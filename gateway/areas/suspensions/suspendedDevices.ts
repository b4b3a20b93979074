import { sortBy } from 'es-toolkit';
import type { SuspensionDevice } from '@/modules/suspension/Suspension';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import type { CustomerSuspension } from './Suspension';

type Note = NonNullable<SuspensionDevice['suspensionDevice']>;

/** If a device has several suspensions, the app shows the current one, or else the next. */
const WEIGHT: Note['deviceStatus'][] = ['SUSPENSION', 'UPCOMING', 'PENDING', 'END'];

/** The state of a suspension. It's pending until the customer has signed, and then depends on the current time. */
function stateNow({ status, beginTime, endTime }: CustomerSuspension): Note['deviceStatus'] {
  if (status !== 'SIGNED') return 'PENDING';
  if (time() < beginTime) return 'UPCOMING';
  return time() < endTime ? 'SUSPENSION' : 'END';
}

/** The suspensions of a device. Those that were rejected or cancelled don't count. */
export function suspensionOf(
  model: Model,
  deviceId: string,
): Pick<SuspensionDevice, 'suspensionDevice' | 'suspendedInSpring'> {
  const own = model.customerSuspensions.all.filter(
    ({ status, deviceIds }) => !['REJECT', 'CANCEL'].includes(status) && deviceIds.includes(deviceId),
  );
  const notes = own.map(suspension => ({
    deviceStatus: stateNow(suspension),
    beginTime: suspension.beginTime,
    endTime: suspension.endTime,
  }));
  return {
    suspensionDevice: sortBy(notes, [({ deviceStatus }) => WEIGHT.indexOf(deviceStatus), 'beginTime'])[0],
    suspendedInSpring: own.some(({ type, endTime }) => type === 'SPRING_FESTIVAL' && time() < endTime),
  };
}
