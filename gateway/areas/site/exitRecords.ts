import { uniq } from 'es-toolkit';
import { labelOf } from '@/config/enums/enumTable';
import { EXIT_APPLY_STATUS } from '@/config/enums/exitEnums';
import type { ExitApply as ExitApplyRecord, ExitLineProgress } from '@/modules/site/records/ExitApply';
import type { ExitNotice } from '@/modules/site/records/ExitNotice';
import type { SiteDeviceStatus } from '@/modules/site/records/SiteDevice';
import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { applyFacts, noticeFacts } from './applyFacts';
import { lineOf } from './deviceRecord';
import type { ExitApply } from './EnterApply';
import { exitProgress, supplierOf } from './exitWorkflow';
import type { ServiceDevice } from './ServiceDevice';
import { siteCodes } from './siteCodes';
import type { SiteNotice } from './SiteNotice';
import { vehiclesOf } from './vehicleRecord';

const statusText = (status: ExitApplyRecord['status']) => labelOf(EXIT_APPLY_STATUS, status) ?? '';

/** The progress of an exit by line. `leaving` lacks the machines that stay after all. */
const progressOf = (model: Model, devices: ServiceDevice[], leaving: ServiceDevice[]): ExitLineProgress[] =>
  uniq(devices.map(({ subletId }) => subletId)).map(subletId => {
    const { deviceName, deviceCategoryName, deviceLeasingTags } = lineOf(model, subletId);
    const count = (status: SiteDeviceStatus) => where(leaving, { subletId, status }).length;
    return {
      deviceName,
      deviceCategoryName,
      deviceLeasingTags,
      num: where(devices, { subletId }).length,
      waitingEndLeaseNum: count('WAITING_QUIT'),
      waitingConfirmExitNum: count('WAITING_CONFIRM_EXIT'),
      waitingLeaveNum: count('WAITING_EXIT'),
      completeLeaveNum: count('COMPLETE_EXIT'),
    };
  });

const devicesOf = ({ serviceDevices }: Model, { deviceIds }: ExitApply) =>
  deviceIds.map(id => serviceDevices.get(id));

export function exitApplyRecord(call: Call, apply: ExitApply): ExitApplyRecord {
  const { model } = call;
  const { id, preLeaseEndTime, preLeaveTime } = apply;
  const { devices, status } = exitProgress(model, id);
  const notices = where(model.exitNotices.all, { applyId: id });
  const num = apply.deviceIds.length;
  return {
    ...applyFacts(call, apply),
    preLeaseEndTime,
    preLeaveTime,
    status,
    num,
    countNum: num,
    exitApplyId: id,
    code: siteCodes.exit.apply(id),
    statusDesc: statusText(status),
    exitApplyDevices: progressOf(model, devicesOf(model, apply), devices),
    logistics: vehiclesOf(model, notices),
    noticeTenantNum: notices.length,
  };
}

export function exitNoticeRecord(call: Call, notice: SiteNotice): ExitNotice {
  const { model } = call;
  const { id, applyId, merchantId } = notice;
  const apply = model.exitApplies.get(applyId);
  const { preLeaseEndTime, preLeaveTime } = apply;
  const { devices, status } = exitProgress(model, applyId, merchantId);
  const own = devicesOf(model, apply).filter(device => supplierOf(model, device) === merchantId);
  return {
    ...noticeFacts(call, notice, apply),
    preLeaseEndTime,
    preLeaveTime,
    status,
    num: own.length,
    exitNoticeId: id,
    code: siteCodes.exit.notice(id),
    exitApplyId: applyId,
    exitApplyCode: siteCodes.exit.apply(applyId),
    statusDesc: statusText(status),
    exitNoticeDevices: progressOf(model, own, devices),
  };
}
