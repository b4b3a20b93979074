import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import { refuse, requirePermission } from '../../refuse';
import { usersWithRole } from '../people/users';
import { cancelApply, entryProgress } from './enterWorkflow';
import { enterApplyRecord, enterNoticeRecord } from './enterRecords';
import { withStatus, readableRows, requireReadable, sitePage } from './siteRights';
import { groupByVehicle } from './vehicleRecord';

const codes = Authority.enterApply;

export function readableEnterApply(call: Call, id: string) {
  const apply = call.model.enterApplies.get(id);
  requireReadable(call, apply.orderId);
  return apply;
}

export function requireDeliveryBd(id: string | undefined): void {
  if (!usersWithRole('DELIVER_BD').some(holder => holder.id === id)) refuse('请选择交付BD');
}

/** Applications to bring machines onto a site, and their progress. */
export const enterApplies = area({
  title: '进场申请',
  handlers: {
    'enter.enterApplyList': (call, query) => {
      requirePermission(call.user, codes.enterApplyTab);
      const applies = readableRows(call, call.model.enterApplies.all, ({ orderId }) => orderId);
      const rows = applies.map(apply => enterApplyRecord(call, apply));
      return sitePage(rows, query, ['customerName', 'customerCode', 'code', 'projectName']);
    },
    'enter.enterApplyDetail': (call, { enterApplyId }) =>
      enterApplyRecord(call, readableEnterApply(call, enterApplyId)),

    'enter.enterApplyCancel': (call, { enterApplyId }) => {
      requirePermission(call.user, codes.enterApplyCancel);
      cancelApply(call.model, readableEnterApply(call, enterApplyId).id);
    },
    'enter.distributeBD': (call, { enterApplyId, deliverBdId }) => {
      requirePermission(call.user, codes.enterApplyDistribute);
      requireDeliveryBd(deliverBdId);
      readableEnterApply(call, enterApplyId).deliverBdId = deliverBdId;
    },

    'enter.noticeTenantList': (call, { enterApplyId: applyId }) => {
      readableEnterApply(call, applyId);
      return where(call.model.enterNotices.all, { applyId }).map(notice => enterNoticeRecord(call, notice));
    },
    'enter.deviceList': (call, { enterApplyId, status }) => {
      const { id: applyId } = readableEnterApply(call, enterApplyId);
      const { devices } = entryProgress(call.model, { applyId });
      return groupByVehicle(call.model, withStatus(devices, status));
    },
  },
});
