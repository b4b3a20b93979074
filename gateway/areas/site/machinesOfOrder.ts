import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { setInService } from './labelledMachines';

/** One order takes the place of another, with all that is on its site or on the way there. */
export function moveToOrder(model: Model, from: string, to: string): void {
  const { serviceDevices, places, enterApplies, exitApplies } = model;
  for (const { all } of [serviceDevices, places, enterApplies, exitApplies])
    for (const row of where<{ orderId: string }>(all, { orderId: from })) row.orderId = to;
}

/** The lease is over: machines go home wherever they are, and no others come. */
export function takeAllHome(model: Model, orderId: string): void {
  for (const { id } of where(model.places.all, { orderId })) model.places.remove(id);
  for (const device of where(model.serviceDevices.all, { orderId })) {
    if (device.status === 'REFUSE_APPROACH') continue;
    device.status = 'COMPLETE_EXIT';
    setInService(model, device.qrCode, false);
  }
}
