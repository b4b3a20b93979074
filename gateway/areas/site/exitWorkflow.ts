import { uniq } from 'es-toolkit';
import { where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { isPaperInReview } from './confirming';
import type { ExitApply } from './EnterApply';
import { carrierFor } from './enterWorkflow';
import { setInService } from './labelledMachines';
import { exitStatusOf, hasReached } from './progress';
import type { ServiceDevice } from './ServiceDevice';

export const supplierOf = ({ subletOrders }: Model, { subletId }: ServiceDevice): string =>
  subletOrders.get(subletId).merchantId;

/** The machines of an exit application, or only those of one merchant, and their common status. */
export function exitProgress(model: Model, applyId: string, merchantId?: string) {
  const devices = model.serviceDevices.all.filter(
    device => device.exit.applyId === applyId && (!merchantId || supplierOf(model, device) === merchantId),
  );
  return { devices, status: exitStatusOf(devices.map(({ status }) => status)) };
}

/** The notice for a machine's exit. A merchant gets one notice per application, for all of their machines. */
export const noticeOf = (model: Model, device: ServiceDevice) =>
  where(model.exitNotices.all, {
    applyId: device.exit.applyId ?? 'none',
    merchantId: supplierOf(model, device),
  })[0];

/** The machines of an application whose merchants haven't been asked to fetch them. */
const machinesWithoutNotice = (model: Model, applyId: string): ServiceDevice[] =>
  exitProgress(model, applyId).devices.filter(device => !noticeOf(model, device));

export const hasMachinesWithoutNotice = (model: Model, applyId: string): boolean =>
  machinesWithoutNotice(model, applyId).length > 0;

export function notifyMerchantsOfExit(model: Model, applyId: string, createTime = time()): void {
  for (const device of machinesWithoutNotice(model, applyId)) {
    if (noticeOf(model, device)) continue;
    const logisticsMethod = carrierFor(model, device.subletId);
    model.exitNotices.add({ applyId, merchantId: supplierOf(model, device), logisticsMethod, createTime });
  }
}

/** Refuses machines that aren't on rent for this order. */
function requireOnRent(orderId: string, devices: ServiceDevice[]): void {
  const isOnRent = devices.every(device => device.status === 'RENTING' && device.orderId === orderId);
  if (!isOnRent) refuse('设备状态已变化，请刷新后重试');
}

export function addToExit(model: Model, applyId: string, devices: ServiceDevice[]): void {
  const apply = model.exitApplies.get(applyId);
  requireOnRent(apply.orderId, devices);
  const { preLeaseEndTime, preLeaveTime } = apply;
  for (const device of devices) {
    device.status = 'WAITING_QUIT';
    device.exit = { applyId, preLeaseEndTime, preLeaveTime };
  }
  apply.deviceIds = uniq([...apply.deviceIds, ...devices.map(({ id }) => id)]);
}

export function applyForExit(
  model: Model,
  fields: Omit<ExitApply, 'id' | 'deviceIds'>,
  devices: ServiceDevice[],
): ExitApply {
  if (!devices.length) refuse('请选择退场设备');
  requireOnRent(fields.orderId, devices);
  const apply = model.exitApplies.add({ ...fields, deviceIds: [] });
  addToExit(model, apply.id, devices);
  return apply;
}

/** Resets a machine that stays on the site. */
function resetExit(device: ServiceDevice): void {
  device.status = 'RENTING';
  device.exit = {};
}

/** Keeps a machine on the site. If it was the last one, the application counts as cancelled and still lists it. */
export function keepOnSite(model: Model, device: ServiceDevice): void {
  const { applyId } = device.exit;
  if (!applyId || device.status !== 'WAITING_QUIT') refuse('设备状态已变化，请刷新后重试');
  const apply = model.exitApplies.get(applyId);
  resetExit(device);
  if (exitProgress(model, applyId).devices.length)
    apply.deviceIds = apply.deviceIds.filter(id => id !== device.id);
}

/** Why an exit application can't be cancelled: 1 for a paper under review, 2 for a confirmed exit. 0 if it can. */
export function cancelObstacle(model: Model, applyId: string): 0 | 1 | 2 {
  const { devices } = exitProgress(model, applyId);
  if (devices.some(({ status }) => hasReached(status, 'WAITING_EXIT'))) return 2;
  return devices.some(device => isPaperInReview(model, 'exit', device)) ? 1 : 0;
}

export function cancelExit(model: Model, applyId: string): void {
  const obstacle = cancelObstacle(model, applyId);
  if (obstacle === 1) refuse('该退场申请存在待审核的纸质确认单，无法取消');
  if (obstacle) refuse('该退场申请内的部分设备已确认退场，无法取消');
  exitProgress(model, applyId).devices.forEach(resetExit);
}

/** Asks the customer to confirm the end of the lease. */
export function requestExitConfirmation(
  model: Model,
  applyId: string,
  devices: ServiceDevice[],
  createTime = time(),
): void {
  for (const device of devices) {
    device.status = 'WAITING_CONFIRM_EXIT';
    device.exit.leaseEndTime = device.exit.preLeaseEndTime;
  }
  model.exitConfirmations.add({ applyId, deviceIds: devices.map(({ id }) => id), createTime });
}

export function returnMachines(model: Model, devices: ServiceDevice[], leaveTime = time()): void {
  if (devices.some(({ status }) => status !== 'WAITING_EXIT')) refuse('设备状态已变化，请刷新后重试');
  for (const device of devices) {
    device.status = 'COMPLETE_EXIT';
    device.exit.leaveTime = leaveTime;
    setInService(model, device.qrCode, false);
  }
}
