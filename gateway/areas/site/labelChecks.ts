import type {
  ScanVerifyResult,
  ScanVerifyRequest,
  ExitScanVerifyReply,
  ExitScanVerifyRequest,
  LabelFault,
} from '@/modules/site/records/LabelCheck';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission } from '../../refuse';
import { readableExitApply } from './exitApplies';
import { addToExit, supplierOf } from './exitWorkflow';
import { faultOf, machineWith, setInService } from './labelledMachines';
import { hasReached } from './progress';
import type { ServiceDevice } from './ServiceDevice';
import { requireReadable } from './siteRights';

/** Whether the scanned label is that of the announced machine, or of one that may replace it. */
function checkEntry(
  call: Call,
  { serviceDeviceId, device: { qrCode } }: ScanVerifyRequest,
): ScanVerifyResult {
  const { model } = call;
  const device = model.serviceDevices.get(serviceDeviceId);
  requireReadable(call, device.orderId);
  if (device.status !== 'ALREADY_ARRIVE') refuse('设备状态已变化，请刷新后重试');
  const machine = machineWith(model, qrCode);
  if (machine && device.qrCode === qrCode) return { verified: true, replaceable: false };
  // The label of another machine from the same application: the two were mixed up.
  const isSibling = model.serviceDevices.all.some(
    other => other.qrCode === qrCode && other.enter.applyId === device.enter.applyId,
  );
  const verifyResult = machine && isSibling ? 'QR_NOT_MATCH' : faultOf(model, device.subletId, machine);
  return { verified: false, replaceable: !verifyResult, verifyResult };
}

const isOnSite = ({ status }: ServiceDevice) => hasReached(status, 'RENTING') && status !== 'COMPLETE_EXIT';

/** Whether the machine with the scanned label belongs to the exit application, or can be added to it. */
function checkExit(
  model: Model,
  { exitApplyId, device: { qrCode } }: ExitScanVerifyRequest,
): ExitScanVerifyReply {
  const fault = (scanVerifyResult: LabelFault) => ({
    verified: false,
    addable: scanVerifyResult === 'DEVICE_IN_RENTING',
    scanVerifyResult,
  });
  const machine = machineWith(model, qrCode);
  if (!machine) return fault('QR_STATUS_INVALID');
  const { orderId } = model.exitApplies.get(exitApplyId);
  const ofOrder = where(model.serviceDevices.all, { orderId }).filter(isOnSite);
  const device = ofOrder.find(one => one.qrCode === qrCode);
  if (device?.status === 'RENTING') return fault('DEVICE_IN_RENTING');
  if (device?.status === 'WAITING_QUIT' && device.exit.applyId === exitApplyId)
    return { verified: true, addable: false };
  if (device) return fault('STATUS_NOT_ALLOW');
  const isOwner = ofOrder.some(one => supplierOf(model, one) === machine.merchantId);
  return fault(isOwner ? 'DEVICE_NOT_IN_ORDER' : 'OTHER_TENANT_DEVICE');
}

const scannedOnSite = ({ serviceDevices }: Model, { device: { qrCode } }: ExitScanVerifyRequest) =>
  serviceDevices.all.find(device => device.qrCode === qrCode && isOnSite(device)) ?? refuse('设备不存在');

/** Dedicated devices are checked by their labels when they arrive and when they leave. */
export const labelChecks = area({
  title: '扫码核对',
  handlers: {
    'enter.scanVerify': (call, form) => {
      requirePermission(call.user, Authority.enterApply.enterApplyCheck);
      const result = checkEntry(call, form);
      if (result.verified)
        call.model.serviceDevices.get(form.serviceDeviceId).enter.arriveVerified = 'VERIFIED';
      return result;
    },
    'enter.replaceDevice': (call, form) => {
      const { model } = call;
      requirePermission(call.user, Authority.enterApply.enterApplyCheck);
      const machine = checkEntry(call, form).replaceable && machineWith(model, form.device.qrCode);
      if (!machine) refuse('该设备不能更换，请重新扫码核对');
      const device = model.serviceDevices.get(form.serviceDeviceId);
      setInService(model, device.qrCode, false);
      setInService(model, form.device.qrCode, true);
      Object.assign(device, {
        qrCode: form.device.qrCode,
        serialNumber: machine.deviceNo,
        selfNo: machine.selfNo,
      });
      device.enter.arriveVerified = 'VERIFIED';
    },

    'exit.exitScanVerify': (call, form) => {
      requirePermission(call.user, Authority.exitApply.exitAppylCheck);
      readableExitApply(call, form.exitApplyId);
      const result = checkExit(call.model, form);
      if (result.verified) scannedOnSite(call.model, form).exit.leaveVerified = 'VERIFIED';
      return result;
    },
    'exit.exitScanAdd': (call, form) => {
      requirePermission(call.user, Authority.exitApply.exitAppylCheck);
      const { id: applyId } = readableExitApply(call, form.exitApplyId);
      if (!checkExit(call.model, form).addable) refuse('该设备不能增加到本次退场');
      const device = scannedOnSite(call.model, form);
      addToExit(call.model, applyId, [device]);
      device.exit.leaveVerified = 'VERIFIED';
    },
  },
});
