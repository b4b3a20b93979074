import { groupBy } from 'es-toolkit';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { Carrier } from '@/modules/site/records/LogisticsVehicle';
import { where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { EnterApply, AwaitedMachine } from './EnterApply';
import { setInService } from './labelledMachines';
import { enterStatusOf } from './progress';
import type { ServiceDevice } from './ServiceDevice';

/** The machines of an application or a notice: those that are still awaited, those that were sent, and their status. */
export function entryProgress(model: Model, by: { applyId?: string; noticeId?: string }) {
  const awaited = where(model.awaitedMachines.all, by);
  const devices = model.serviceDevices.all.filter(({ enter }) => where([enter], by).length);
  const status = enterStatusOf(
    awaited.length,
    devices.map(device => device.status),
  );
  return { awaited, devices, status };
}

export function applyForMachines(
  model: Model,
  fields: Omit<EnterApply, 'id' | 'isAddMachineApply'>,
): EnterApply {
  const { orderId, lines } = fields;
  const isAddMachineApply = where(model.serviceDevices.all, { orderId }).length > 0;
  const apply = model.enterApplies.add({ ...fields, isAddMachineApply });
  for (const { subletId, num } of lines)
    for (let count = 0; count < num; count++)
      model.awaitedMachines.add({ orderId, subletId, applyId: apply.id });
  return apply;
}

/** The customer, if that was agreed. Otherwise the merchant if they have trucks, or else the platform. */
export function carrierFor(model: Model, subletId: string): Carrier {
  const { merchantId, opportunityId } = model.subletOrders.get(subletId);
  if (model.opportunities.get(opportunityId).deliveryMethod === 'LESSEE') return 'CUSTOMER';
  return model.merchants.get(merchantId).profile.logisticsCapability === 'SUPPORT' ? 'TENANT' : 'PLATFORM';
}

/** The awaited machines that no merchant has been asked to bring. */
export const machinesWithoutNotice = (model: Model, applyId: string): AwaitedMachine[] =>
  where(model.awaitedMachines.all, { applyId }).filter(({ noticeId }) => !noticeId);

/** Sends each merchant a notice of what to bring. */
export function notifyMerchants(model: Model, applyId: string, createTime = time()): void {
  const supplierOf = ({ subletId }: AwaitedMachine) => model.subletOrders.get(subletId).merchantId;
  for (const [merchantId, awaited] of Object.entries(
    groupBy(machinesWithoutNotice(model, applyId), supplierOf),
  )) {
    const logisticsMethod = carrierFor(model, awaited[0]!.subletId);
    const { id } = model.enterNotices.add({ applyId, merchantId, logisticsMethod, createTime });
    for (const machine of awaited) machine.noticeId = id;
  }
}

const TOO_LATE = '已有设备发车，无法取消';

/** Cancels a notice, so that its machines can be announced in a new one. */
export function cancelNotice(model: Model, noticeId: string): void {
  const { status, awaited } = entryProgress(model, { noticeId });
  if (status !== 'WAITING_FOR_DEPART') refuse(TOO_LATE);
  for (const machine of awaited) delete machine.noticeId;
}

export function cancelApply(model: Model, applyId: string): void {
  const { status, awaited } = entryProgress(model, { applyId });
  if (status !== 'WAITING_FOR_DEPART') refuse(TOO_LATE);
  for (const { id } of awaited) model.awaitedMachines.remove(id);
}

/** A machine that is loaded onto a vehicle, in place of an awaited one. */
export interface LoadedMachine {
  awaitedMachineId: string;
  serialNumber: string;
  qrCode?: string;
  selfNo?: string;
  operators: DeviceOperator[];
  enterDeviceRemarks?: string;
  logisticsFiles?: FileAttachment[];
}

export function depart(
  model: Model,
  vehicleId: string,
  loads: LoadedMachine[],
  departTime = time(),
): ServiceDevice[] {
  return loads.map(({ awaitedMachineId, enterDeviceRemarks, logisticsFiles, ...machine }) => {
    const { orderId, subletId, applyId, noticeId } = model.awaitedMachines.get(awaitedMachineId);
    const { preEntryTime } = model.enterApplies.get(applyId);
    model.awaitedMachines.remove(awaitedMachineId);
    setInService(model, machine.qrCode, true);
    return model.serviceDevices.add({
      ...machine,
      orderId,
      subletId,
      status: 'ALREADY_DEPART',
      enter: {
        applyId,
        noticeId: noticeId ?? refuse('请先通知商户进场'),
        vehicleId,
        preEntryTime,
        departTime,
        enterDeviceRemarks,
        logisticsFiles,
      },
      exit: {},
    });
  });
}

export function arrive(model: Model, vehicleId: string, arriveTime: string): void {
  model.vehicles.change(vehicleId, { arriveTime });
  for (const device of model.serviceDevices.all) {
    if (device.enter.vehicleId !== vehicleId || device.status !== 'ALREADY_DEPART') continue;
    device.status = 'ALREADY_ARRIVE';
    device.enter.arriveTime = arriveTime;
  }
}

/** Sends a refused machine back. Another one has to come instead. */
export function sendBack(
  model: Model,
  device: ServiceDevice,
  reason: Pick<ServiceDevice['enter'], 'refuseEnterRemarks' | 'refuseEnterFiles'>,
): void {
  const { orderId, subletId, qrCode, enter } = device;
  device.status = 'REFUSE_APPROACH';
  Object.assign(enter, reason);
  setInService(model, qrCode, false);
  model.awaitedMachines.add({ orderId, subletId, applyId: enter.applyId, noticeId: enter.noticeId });
}

/** Asks the customer to confirm the machines that were handed over. */
export function requestEntryConfirmation(
  model: Model,
  applyId: string,
  devices: ServiceDevice[],
  createTime = time(),
): void {
  for (const device of devices) device.status = 'WAITING_CONFIRM_APPROACH';
  model.enterConfirmations.add({ applyId, deviceIds: devices.map(({ id }) => id), createTime });
}
