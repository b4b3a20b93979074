import { sumBy } from 'es-toolkit';
import { labelOf } from '@/config/enums/enumTable';
import { ENTER_STATUS } from '@/config/enums/enterEnums';
import type { EnterApply as EnterApplyRecord, EnterLineProgress } from '@/modules/site/records/EnterApply';
import type { EnterNotice } from '@/modules/site/records/EnterNotice';
import type { EnterNoticeDevice } from '@/modules/site/records/EnterNoticeDevice';
import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { paidFor } from '../payments/payments';
import { applyFacts, noticeFacts } from './applyFacts';
import { siteCodes } from './siteCodes';
import { lineOf } from './deviceRecord';
import type { ApplyLine, EnterApply } from './EnterApply';
import { entryProgress } from './enterWorkflow';
import { faultOf } from './labelledMachines';
import { hasReached } from './progress';
import { siteOrderOf } from './orderOfSite';
import type { SiteNotice } from './SiteNotice';
import { vehiclesOf } from './vehicleRecord';

type EntryProgress = ReturnType<typeof entryProgress>;

/** How many machines of one line of an application were announced, sent and so on. */
function lineProgress(model: Model, line: ApplyLine, { awaited, devices }: EntryProgress): EnterLineProgress {
  const { subletId, num, unitValue, remarks } = line;
  const { deviceName, deviceLeasingTags, leasingModel, valuationWay } = lineOf(model, subletId);
  const sent = where(devices, { subletId }).filter(({ status }) => status !== 'REFUSE_APPROACH');
  const announced = where(awaited, { subletId }).filter(({ noticeId }) => noticeId);
  return {
    deviceName,
    deviceLeasingTags,
    num,
    unitValue,
    remarks,
    unitName: leasingModel === 'WET_LEASE' && valuationWay === 'MACHINE_TEAM' ? '台班' : '天',
    noticeNum: announced.length + sent.length,
    sendNum: sent.length,
    enterNum: sent.filter(({ status }) => hasReached(status, 'RENTING')).length,
  };
}

const statusText = (status: EnterApplyRecord['status']) => labelOf(ENTER_STATUS, status) ?? '';

/** The orders of merchants who can be asked for machines. In a joint venture that's the order itself. */
function ordersToAsk(model: Model, orderId: string): string[] {
  const { opportunityId } = siteOrderOf(model, orderId);
  const orders = where(model.tenantOrders.all, { opportunityId }).filter(({ status }) => status !== 'CANCEL');
  return orders.length
    ? orders.map(({ id }) => id)
    : where(model.leagueOrders.all, { id: orderId }).map(({ id }) => id);
}

export function enterApplyRecord(call: Call, apply: EnterApply): EnterApplyRecord {
  const { model } = call;
  const { id, orderId, lines, preEntryTime, isAddMachineApply, logisticsAmount } = apply;
  const entry = entryProgress(model, { applyId: id });
  const notices = where(model.enterNotices.all, { applyId: id });
  const noticed = notices.filter(notice => entryProgress(model, { noticeId: notice.id }).status !== 'CANCEL');
  const num = sumBy(lines, line => line.num);
  const prepaymentAmount = paidFor(model, orderId);
  return {
    ...applyFacts(call, apply),
    preEntryTime,
    isAddMachineApply,
    logisticsAmount,
    num,
    prepaymentAmount,
    enterApplyId: id,
    code: siteCodes.enter.apply(id),
    status: entry.status,
    statusDesc: statusText(entry.status),
    countNum: num,
    enterApplyDevices: lines.map(line => lineProgress(model, line, entry)),
    logistics: vehiclesOf(model, notices),
    noticeTenantNum: noticed.length,
    noticeTenantCount: noticed.length,
    tenantOrderIds: ordersToAsk(model, orderId),
    isPrepayment: prepaymentAmount > 0,
    preProofFiles: [],
  };
}

/** The machines that a merchant has to bring, by line, with those that are still awaited. */
export function noticeLines(model: Model, { id: enterNoticeId, applyId }: SiteNotice) {
  const entry = entryProgress(model, { noticeId: enterNoticeId });
  return model.enterApplies.get(applyId).lines.flatMap((line): (EnterNoticeDevice & EnterLineProgress)[] => {
    const { subletId } = line;
    const awaited = where(entry.awaited, { subletId });
    const progress = lineProgress(model, line, entry);
    const num = awaited.length + progress.sendNum;
    if (!num) return [];
    const hasLabelled = model.boundDevices.all.some(machine => !faultOf(model, subletId, machine));
    return [
      {
        ...lineOf(model, subletId),
        ...progress,
        num,
        enterNoticeId,
        enterNoticeDeviceId: subletId,
        serviceDeviceId: awaited.map(({ id }) => id).sort(),
        deviceInputMethods: hasLabelled ? ['SCAN', 'INPUT'] : ['INPUT'],
      },
    ];
  });
}

export function enterNoticeRecord(call: Call, notice: SiteNotice): EnterNotice {
  const { model } = call;
  const { id, applyId } = notice;
  const apply = model.enterApplies.get(applyId);
  const { status } = entryProgress(model, { noticeId: id });
  const enterNoticeDevices = noticeLines(model, notice);
  const num = sumBy(enterNoticeDevices, line => line.num);
  const { preEntryTime, logisticsAmount } = apply;
  return {
    ...noticeFacts(call, notice, apply),
    preEntryTime,
    logisticsAmount,
    enterNoticeDevices,
    num,
    enterNoticeId: id,
    code: siteCodes.enter.notice(id),
    enterApplyId: applyId,
    enterApplyCode: siteCodes.enter.apply(applyId),
    status,
    statusDesc: statusText(status),
    transferredCountNum: num,
    transferredNum: num,
    sendDeviceNum: sumBy(enterNoticeDevices, line => line.sendNum),
    enterDeviceNum: sumBy(enterNoticeDevices, line => line.enterNum),
  };
}
