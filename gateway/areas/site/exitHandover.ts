import type { ExitHandoverEntry } from '@/modules/site/records/ExitHandover';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { date } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { addDevicesPage } from './addDevicesPage';
import { isPaperInReview } from './confirming';
import { requireUnusedNumber } from './departure';
import { deviceDetails } from './deviceDetails';
import { readableExitApply } from './exitApplies';
import { keepOnSite, requestExitConfirmation } from './exitWorkflow';
import { addFees } from './feePages';
import { requireHours } from './handover';
import type { ServiceDevice } from './ServiceDevice';
import { requireReadable } from './siteRights';

const codes = Authority.exitApply;

/** The device, if it has this status and isn't locked by a paper under review. */
function deviceWithStatus(call: Call, id: string, status: ServiceDevice['status']): ServiceDevice {
  const device = call.model.serviceDevices.get(id);
  requireReadable(call, device.orderId);
  if (device.status !== status) refuse('设备状态已变化，请刷新后重试');
  if (isPaperInReview(call.model, 'exit', device)) refuse('纸质确认单已上传，请等待调度审核');
  return device;
}

type Acceptance = Pick<ServiceDevice['exit'], 'exitDeliverWay' | 'exitRemarks'>;

/** Checks what was entered about a device that is handed back. */
function readAcceptance(acceptance: Acceptance, entry: ExitHandoverEntry) {
  const { exitDeliverRemarks, exitUsageTime, exitDeliverDesc, uploadFileModels } = entry;
  const { exitDeliverWay, exitRemarks } = acceptance;
  requireFields(acceptance, { exitDeliverWay: '验收方式' });
  return {
    exitDeliverWay,
    exitRemarks,
    exitDeliverRemarks,
    exitUsageTime,
    exitDeliverDesc,
    exitDeliverFiles: uploadFileModels,
  };
}

const MAX_CLAIM = 999_999_999.99;

/** Checks a claim for damage. Its amount may still be unknown. */
function readClaim(amount: number | string | undefined, compensateReason: string | undefined) {
  requireFields({ compensateReason }, { compensateReason: '索赔事由' });
  const text = String(amount ?? '');
  if (text && !(/^\d+(\.\d{1,2})?$/.test(text) && Number(text) <= MAX_CLAIM)) refuse('索赔金额输入有误');
  return { isCompensate: true, compensateAmount: text ? Number(text) : undefined, compensateReason };
}

const NO_CLAIM = { isCompensate: false, compensateAmount: undefined, compensateReason: undefined };

/** Machines are handed back, or stay after all. */
export const exitHandover = area({
  title: '退场验收',
  handlers: {
    'exit.deviceDetail': (call, { serviceDeviceId }) => {
      const device = call.model.serviceDevices.get(serviceDeviceId);
      requireReadable(call, device.orderId);
      return deviceDetails(call, device);
    },
    'exit.cxlExit': (call, { serviceDeviceId }) => {
      requirePermission(call.user, codes.exitAppylCancel);
      keepOnSite(call.model, deviceWithStatus(call, serviceDeviceId, 'WAITING_QUIT'));
    },

    'exitConfirm.exitConfirmLaunch': (call, { exitApplyId, devices, feeItemList, ...acceptance }) => {
      requirePermission(call.user, codes.exitConfirmLaunch);
      const { id: applyId, preLeaseEndTime } = readableExitApply(call, exitApplyId);
      if (!devices.length) refuse('请选择设备');
      if (preLeaseEndTime.slice(0, 10) > date()) refuse('未到退租日期，不可发起退场确认');
      const found = devices.map(entry => deviceWithStatus(call, entry.serviceDeviceId, 'WAITING_QUIT'));
      if (found.some(({ exit }) => exit.applyId !== applyId)) refuse('设备不属于该退场申请');
      if (found.some(({ qrCode, exit }) => qrCode && !exit.leaveVerified))
        refuse('请先扫描车身上的二维码核对');
      for (const { exitUsageTime } of devices) requireHours(exitUsageTime);
      const notes = devices.map(entry => readAcceptance(acceptance, entry));
      found.forEach((device, index) => Object.assign(device.exit, notes[index]));
      const ids = found.map(({ id }) => id);
      addFees(call.model, ids, feeItemList);
      requestExitConfirmation(call.model, applyId, found);
    },

    'exitConfirm.editExitInfo': (call, form) => {
      requirePermission(call.user, codes.exitConfirmEdit);
      const device = deviceWithStatus(call, form.serviceDeviceId, 'WAITING_CONFIRM_EXIT');
      const serialNumber = form.serialNumber?.trim() || device.serialNumber;
      const isAnother =
        serialNumber !== device.serialNumber || (form.qrCode ?? device.qrCode) !== device.qrCode;
      if (device.qrCode && isAnother) refuse('专供设备的二维码ID和设备编号不能修改');
      requireUnusedNumber(call.model, serialNumber, device.id);
      const claim = form.isCompensate ? readClaim(form.compensateAmount, form.compensateReason) : NO_CLAIM;
      Object.assign(device.exit, readAcceptance(form, form), claim);
      Object.assign(device, { serialNumber, deviceName: form.deviceName?.trim() || device.deviceName });
    },
  },
  pages: { '/exit/add-devices': addDevicesPage },
});
