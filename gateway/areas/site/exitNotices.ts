import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import { refuse, requirePermission } from '../../refuse';
import { changeCarrier } from './changeCarrier';
import { groupByLine } from './deviceRecord';
import { exitNoticeRecord } from './exitRecords';
import { returnMachines, exitProgress } from './exitWorkflow';
import { withStatus, readableRows, requireReadable, sitePage } from './siteRights';

const codes = Authority.exitNotify;

const orderIdOf = ({ model }: Call, { applyId }: { applyId: string }) =>
  model.exitApplies.get(applyId).orderId;

export function readableExitNotice(call: Call, id: string) {
  const notice = call.model.exitNotices.get(id);
  requireReadable(call, orderIdOf(call, notice));
  return notice;
}

function devicesOf(call: Call, id: string) {
  const { applyId, merchantId } = readableExitNotice(call, id);
  return exitProgress(call.model, applyId, merchantId).devices;
}

/** Notices that ask merchants to fetch machines. */
export const exitNotices = area({
  title: '退场通知',
  handlers: {
    'exitNotice.list': (call, query) => {
      requirePermission(call.user, codes.exitNotifyTab);
      const notices = readableRows(call, call.model.exitNotices.all, notice => orderIdOf(call, notice));
      const rows = notices.map(notice => exitNoticeRecord(call, notice));
      return sitePage(rows, query, ['tenantName', 'tenantCode', 'code', 'projectName']);
    },
    'exitNotice.detail': (call, { exitNoticeId }) =>
      exitNoticeRecord(call, readableExitNotice(call, exitNoticeId)),
    'exitNotice.notifyDeviceList': (call, { exitNoticeId, status }) =>
      groupByLine(call.model, withStatus(devicesOf(call, exitNoticeId), status)),

    'exitNotice.exitUpdateCarrier': (call, { id, logisticsMethod }) => {
      requirePermission(call.user, codes.exitNotifyChange);
      changeCarrier(call.model, readableExitNotice(call, id), logisticsMethod);
    },
    'exitConfirm.confirmLeave': (call, { exitNoticeId, serviceDeviceIds }) => {
      requirePermission(call.user, codes.exitConfirmLeave);
      const devices = where(devicesOf(call, exitNoticeId), { id: serviceDeviceIds });
      if (!devices.length || devices.length < serviceDeviceIds.length) refuse('请选择本通知单的设备');
      returnMachines(call.model, devices);
    },
  },
});
