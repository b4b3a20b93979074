import type { EnterCheckResult, EnterLabelCheck } from '@/modules/site/records/LabelCheck';
import { Authority } from '@/stores/Authority';
import { area } from '../../Area';
import type { Model } from '../../model/createModel';
import { refuse, requireCode } from '../../refuse';
import { faultOf, machineWith, setInService } from './labelledMachines';

/** What the label says of the machine that was announced. */
function checkEntry(
  model: Model,
  { serviceDeviceId, device: { qrCode } }: EnterLabelCheck,
): EnterCheckResult {
  const device = model.serviceDevices.get(serviceDeviceId);
  if (device.status !== 'ALREADY_ARRIVE') refuse('设备状态已变化，请刷新后重试');
  const machine = machineWith(model, qrCode);
  if (machine && device.qrCode === qrCode) return { verified: true, replaceable: false };
  // Two that came together were taken for one another.
  const isSibling = model.serviceDevices.all.some(
    other => other.qrCode === qrCode && other.enter.applyId === device.enter.applyId,
  );
  const verifyResult = machine && isSibling ? 'QR_NOT_MATCH' : faultOf(model, device.subletId, machine);
  return { verified: false, replaceable: !verifyResult, verifyResult };
}

/** Dedicated devices are known by their labels. */
export const labelChecks = area({
  title: '扫码核对',
  handlers: {
    'enter.scanVerify': ({ model, user }, form) => {
      requireCode(user, Authority.enterApply.enterApplyCheck);
      const result = checkEntry(model, form);
      if (result.verified) model.serviceDevices.get(form.serviceDeviceId).enter.arriveVerified = 'VERIFIED';
      return result;
    },
    'enter.replaceDevice': ({ model, user }, form) => {
      requireCode(user, Authority.enterApply.enterApplyCheck);
      const machine = checkEntry(model, form).replaceable && machineWith(model, form.device.qrCode);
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
  },
});
