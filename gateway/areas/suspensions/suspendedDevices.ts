import { sortBy } from 'es-toolkit';
import type { SuspensionDevice } from '@/modules/suspension/Suspension';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import type { CustomerSuspension } from './Suspension';

type Note = NonNullable<SuspensionDevice['suspensionDevice']>;

/** Of several suspensions the one that holds now is told, or else the next. */
const WEIGHT: Note['deviceStatus'][] = ['SUSPENSION', 'UPCOMING', 'PENDING', 'END'];

/** Nothing is settled before the customer has signed; then it goes by the clock. */
function stateNow({ status, beginTime, endTime }: CustomerSuspension): Note['deviceStatus'] {
  if (status !== 'SIGNED') return 'PENDING';
  if (time() < beginTime) return 'UPCOMING';
  return time() < endTime ? 'SUSPENSION' : 'END';
}

/** What the customers' suspensions mean for a device. Refused and cancelled ones count for nothing. */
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
