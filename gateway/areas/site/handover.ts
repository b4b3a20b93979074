import dayjs from 'dayjs';
import type { EnterHandoverEntry } from '@/modules/site/records/EnterHandover';
import type { HandoverWay } from '@/modules/site/records/SiteDevice';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { dictText } from '../referenceData/dictionaries';
import { isPaperInReview } from './confirming';
import { groupByLine } from './deviceRecord';
import { readableEnterApply } from './enterApplies';
import { readableEnterNotice } from './enterNotices';
import { deviceDetails } from './deviceDetails';
import { arrive, requestEntryConfirmation, sendBack } from './enterWorkflow';
import { addFees, feePages } from './feePages';
import { numberPage } from './numberPage';
import type { ServiceDevice } from './ServiceDevice';
import { requireReadable } from './siteRights';

const codes = Authority.enterApply;

/** The device, if it has one of these statuses and isn't locked by a paper under review. */
function deviceWithStatus(call: Call, id: string, ...states: ServiceDevice['status'][]): ServiceDevice {
  const device = call.model.serviceDevices.get(id);
  requireReadable(call, device.orderId);
  if (!states.includes(device.status)) refuse('设备状态已变化，请刷新后重试');
  if (isPaperInReview(call.model, 'enter', device)) refuse('纸质确认单已上传，请等待调度审核');
  return device;
}

/** Checks the running hours, which may be missing. */
export function requireHours(hours: string | undefined): void {
  if (hours && !/^\d{1,9}(\.\d{1,2})?$/.test(String(hours)))
    refuse('运行时间只能输入数字并至多保留两位小数！');
}

interface Handover {
  leaseBeginTime?: string;
  enterDeliverWay?: HandoverWay;
  enterRemarks?: string;
}

/** Minutes after the expected time that still count as on time. */
const GRACE_MINUTES = 30;

const minutesLate = ({ arriveTime, preEntryTime }: ServiceDevice['enter']): number =>
  arriveTime && preEntryTime ? dayjs(arriveTime).diff(preEntryTime, 'minute', true) : 0;

/** Checks what was entered about a device that is handed over. */
function readHandover(device: ServiceDevice, common: Handover, entry: EnterHandoverEntry) {
  const { uploadFileModels, enterDeliverRemarks, enterUsageTime, enterDeliverDesc, timeoutReason } = entry;
  const { leaseBeginTime = '', enterDeliverWay } = common;
  requireFields(
    { leaseBeginTime, enterDeliverWay },
    { leaseBeginTime: '进场起租时间', enterDeliverWay: '交付方式' },
  );
  requireHours(enterUsageTime);
  const isLate = minutesLate(device.enter) > GRACE_MINUTES;
  if (isLate) requireFields({ timeoutReason }, { timeoutReason: `${device.serialNumber}的超时原因` });
  return {
    leaseBeginTime,
    enterDeliverWay,
    enterDeliverRemarks,
    enterUsageTime,
    enterDeliverDesc,
    timeoutReason: isLate ? timeoutReason : undefined,
    enterRemarks: entry.enterRemarks ?? common.enterRemarks,
    deliverFiles: uploadFileModels,
  };
}

/** Machines arrive at the site, and are handed over or sent back. */
export const handover = area({
  title: '进场交付',
  handlers: {
    'enter.arrive': (call, form) => {
      const { model } = call;
      requirePermission(call.user, codes.enterDeviceArrive, Authority.enterNotify.enterNotifyArrive);
      requireFields(form, { arriveTime: '到达时间', logisticsIds: '到达车辆' });
      if (form.arriveTime > time()) refuse('到达时间不能晚于当前时间');
      const vehicles = form.logisticsIds.map(id => model.vehicles.get(id));
      for (const { noticeId } of vehicles) readableEnterNotice(call, noticeId);
      if (vehicles.some(({ arriveTime }) => arriveTime)) refuse('车辆已到达，请刷新后重试');
      for (const { id } of vehicles) arrive(model, id, form.arriveTime);
    },

    'enter.deviceDetail': (call, { serviceDeviceId }) => {
      const device = call.model.serviceDevices.get(serviceDeviceId);
      requireReadable(call, device.orderId);
      return deviceDetails(call, device);
    },

    'enter.refuse': (call, form) => {
      requirePermission(call.user, codes.enterConfirmRefuse, codes.enterApplyRefuse);
      const device = deviceWithStatus(
        call,
        form.serviceDeviceId,
        'ALREADY_ARRIVE',
        'WAITING_CONFIRM_APPROACH',
      );
      const reason = dictText('ENTER_REFUSE_TYPE', form.refuseType) || refuse('请选择拒绝原因');
      if (form.refuseType === 'OTHER') requireFields(form, { refuseEnterRemarks: '详细说明' });
      sendBack(call.model, device, {
        refuseEnterRemarks: form.refuseEnterRemarks || reason,
        refuseEnterFiles: form.uploadFileModels,
      });
    },

    'enterConfirm.enterConfirmInfo': (call, { serviceDeviceIds }) =>
      groupByLine(
        call.model,
        serviceDeviceIds.map(id => deviceWithStatus(call, id, 'ALREADY_ARRIVE')),
      ),

    'enterConfirm.enterConfirmLaunch': (call, { enterApplyId, devices, feeItemList, ...common }) => {
      requirePermission(call.user, codes.enterConfirmLaunch);
      const { id: applyId } = readableEnterApply(call, enterApplyId);
      if (!devices.length) refuse('请选择设备');
      const { enterLimitDate } = call.model;
      if ((common.leaseBeginTime ?? '') < enterLimitDate) refuse(`系统只接受${enterLimitDate}及之后的进场`);
      const found = devices.map(entry => deviceWithStatus(call, entry.serviceDeviceId, 'ALREADY_ARRIVE'));
      if (found.some(({ enter }) => enter.applyId !== applyId)) refuse('设备不属于该进场申请');
      if (found.some(({ qrCode, enter }) => qrCode && !enter.arriveVerified))
        refuse('请先扫描车身上的二维码核对');
      const notes = found.map((device, index) => readHandover(device, common, devices[index]!));
      found.forEach((device, index) => Object.assign(device.enter, notes[index]));
      const ids = found.map(({ id }) => id);
      addFees(call.model, ids, feeItemList);
      requestEntryConfirmation(call.model, applyId, found);
    },

    'enterConfirm.editEnterInfo': (call, { devices: [entry], ...common }) => {
      requirePermission(call.user, codes.enterConfirmEditEnterInfo);
      if (!entry) refuse('请选择设备');
      const device = deviceWithStatus(call, entry.serviceDeviceId, 'WAITING_CONFIRM_APPROACH');
      Object.assign(device.enter, readHandover(device, common, entry));
    },
  },
  pages: { '/delivery/device': numberPage, ...feePages },
});
