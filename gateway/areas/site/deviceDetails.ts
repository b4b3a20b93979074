import type { ExitDeviceInfo } from '@/modules/site/records/ExitHandover';
import type { Call } from '../../Area';
import { applyFacts, noticeFacts } from './applyFacts';
import { siteCodes } from './siteCodes';
import { confirmationOf } from './confirming';
import { noticeOf } from './exitWorkflow';
import { deviceRecord } from './deviceRecord';
import type { ServiceDevice } from './ServiceDevice';
import { vehicleRecord } from './vehicleRecord';

/** A machine with everything that is known about its entry and its exit. */
export function deviceDetails(call: Call, device: ServiceDevice): ExitDeviceInfo {
  const { model } = call;
  const { enter, exit } = device;
  const apply = model.enterApplies.get(enter.applyId);
  const notice = noticeFacts(call, model.enterNotices.get(enter.noticeId), apply);
  const { tenantId, tenantName, tenantCode, tenantOrderId, tenantOrderCode, merchantsBdName } = notice;
  const facts = applyFacts(call, exit.applyId ? model.exitApplies.get(exit.applyId) : apply);
  const enterConfirmation = confirmationOf(model, 'enter', device);
  const exitNotice = noticeOf(model, device);
  const exitConfirmation = confirmationOf(model, 'exit', device);
  const vehicle = model.vehicles.get(enter.vehicleId);
  return {
    ...vehicleRecord(vehicle),
    // `vehicleRecord` replaces the expected time with the arrival, but here the app shows both.
    preTime: vehicle.preTime,
    ...facts,
    tenantId,
    tenantName,
    tenantCode,
    tenantOrderId,
    tenantOrderCode,
    merchantsBdName,
    ...deviceRecord(model, device),
    customerRegionName: facts.regionName,
    tenantRegionName: notice.regionName,
    logisticsCreateTime: enter.departTime,
    logisticsFiles: enter.logisticsFiles ?? [],
    refuseEnterFiles: enter.refuseEnterFiles ?? [],
    enterApplyCode: siteCodes.enter.apply(enter.applyId),
    enterConfirmId: enterConfirmation?.id,
    enterConfirmCode: enterConfirmation && siteCodes.enter.confirmation(enterConfirmation.id),
    exitApplyCode: exit.applyId && siteCodes.exit.apply(exit.applyId),
    exitNoticeId: exitNotice?.id,
    exitNoticeCode: exitNotice && siteCodes.exit.notice(exitNotice.id),
    exitConfirmId: exitConfirmation?.id,
    exitConfirmCode: exitConfirmation && siteCodes.exit.confirmation(exitConfirmation.id),
  };
}
