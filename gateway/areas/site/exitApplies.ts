import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import { requirePermission } from '../../refuse';
import { groupByLine } from './deviceRecord';
import { requireDeliveryBd } from './enterApplies';
import { exitApplyRecord, exitNoticeRecord } from './exitRecords';
import { cancelExit, cancelObstacle, exitProgress } from './exitWorkflow';
import { withStatus, readableRows, requireReadable, sitePage } from './siteRights';

const codes = Authority.exitApply;

export function readableExitApply(call: Call, id: string) {
  const apply = call.model.exitApplies.get(id);
  requireReadable(call, apply.orderId);
  return apply;
}

/** Applications to take machines off a site, and their progress. */
export const exitApplies = area({
  title: '退场申请',
  handlers: {
    'exit.exitApplyList': (call, query) => {
      requirePermission(call.user, codes.exitApplyTab);
      const applies = readableRows(call, call.model.exitApplies.all, ({ orderId }) => orderId);
      const rows = applies.map(apply => exitApplyRecord(call, apply));
      return sitePage(rows, query, ['customerName', 'customerCode', 'code', 'projectName']);
    },
    'exit.exitApplyDetail': (call, { exitApplyId }) =>
      exitApplyRecord(call, readableExitApply(call, exitApplyId)),

    'exit.checkApplyCancel': (call, { exitApplyId }) =>
      cancelObstacle(call.model, readableExitApply(call, exitApplyId).id),
    'exit.exitApplyCancel': (call, { exitApplyId }) => {
      requirePermission(call.user, codes.exitApplyCancel);
      cancelExit(call.model, readableExitApply(call, exitApplyId).id);
    },
    'exit.distributeBD': (call, { exitApplyId, deliverBdId }) => {
      requirePermission(call.user, codes.exitApplyDistribute);
      requireDeliveryBd(deliverBdId);
      readableExitApply(call, exitApplyId).deliverBdId = deliverBdId;
    },

    'exitNotice.notifyTenantList': (call, { exitApplyId: applyId }) => {
      readableExitApply(call, applyId);
      return where(call.model.exitNotices.all, { applyId }).map(notice => exitNoticeRecord(call, notice));
    },
    'exit.deviceList': (call, { exitApplyId, status }) => {
      const { devices } = exitProgress(call.model, readableExitApply(call, exitApplyId).id);
      return groupByLine(call.model, withStatus(devices, status));
    },
  },
});
