import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { requirePermission } from '../../refuse';
import { changeCarrier } from './changeCarrier';
import { enterNoticeRecord } from './enterRecords';
import { cancelNotice, entryProgress } from './enterWorkflow';
import { withStatus, readableRows, requireReadable, sitePage } from './siteRights';
import { groupByVehicle } from './vehicleRecord';

const codes = Authority.enterNotify;

const orderIdOf = ({ model }: Call, { applyId }: { applyId: string }) =>
  model.enterApplies.get(applyId).orderId;

export function readableEnterNotice(call: Call, id: string) {
  const notice = call.model.enterNotices.get(id);
  requireReadable(call, orderIdOf(call, notice));
  return notice;
}

/** Notices that ask merchants to bring machines. */
export const enterNotices = area({
  title: '进场通知',
  handlers: {
    'enterNotice.list': (call, query) => {
      requirePermission(call.user, codes.enterNotifyTab);
      const notices = readableRows(call, call.model.enterNotices.all, notice => orderIdOf(call, notice));
      const rows = notices.map(notice => enterNoticeRecord(call, notice));
      return sitePage(rows, query, ['tenantName', 'tenantCode', 'code', 'projectName']);
    },
    'enterNotice.detail': (call, { enterNoticeId }) =>
      enterNoticeRecord(call, readableEnterNotice(call, enterNoticeId)),
    'enterNotice.notifyDeviceList': (call, { enterNoticeId, status }) => {
      const { devices } = entryProgress(call.model, {
        noticeId: readableEnterNotice(call, enterNoticeId).id,
      });
      return groupByVehicle(call.model, withStatus(devices, status));
    },

    'enterNotice.cancel': (call, { enterNoticeId }) => {
      requirePermission(call.user, codes.enterNotifyCancel);
      cancelNotice(call.model, readableEnterNotice(call, enterNoticeId).id);
    },
    'enterNotice.updateCarrier': (call, { id, logisticsMethod }) => {
      requirePermission(call.user, codes.enterNotifyChange);
      changeCarrier(call.model, readableEnterNotice(call, id), logisticsMethod);
    },
  },
});
