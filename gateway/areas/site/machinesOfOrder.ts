import { where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { sendBack } from './enterWorkflow';
import { setInService } from './labelledMachines';
import { hasReached } from './progress';

/** Moves all machines, applications and suspensions to the order that replaces another one. */
export function moveToOrder(model: Model, from: string, to: string): void {
  const { serviceDevices, awaitedMachines, enterApplies, exitApplies, customerSuspensions } = model;
  for (const { all } of [serviceDevices, awaitedMachines, enterApplies, exitApplies, customerSuspensions])
    for (const row of where<{ orderId: string }>(all, { orderId: from })) row.orderId = to;
}

/** Ends a lease: machines on rent return, those that haven't worked yet are turned back, and no more are expected. */
export function returnAllMachines(model: Model, orderId: string): void {
  for (const device of where(model.serviceDevices.all, { orderId })) {
    if (device.status === 'REFUSE_APPROACH' || device.status === 'COMPLETE_EXIT') continue;
    if (!hasReached(device.status, 'RENTING')) {
      sendBack(model, device, { refuseEnterRemarks: '租赁已结束' });
      continue;
    }
    device.status = 'COMPLETE_EXIT';
    device.exit = { leaseEndTime: time(), ...device.exit, leaveTime: time() };
    setInService(model, device.qrCode, false);
  }
  for (const { id } of where(model.awaitedMachines.all, { orderId })) model.awaitedMachines.remove(id);
}
