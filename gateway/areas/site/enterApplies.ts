import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import { refuse, requireCode } from '../../refuse';
import { holders } from '../people/users';
import { cancelApply, comingFor } from './enterWorkflow';
import { enterApplyRecord, enterNoticeRecord } from './enterRecords';
import { inState, readable, requireReadable, sitePage } from './siteRights';
import { onVehicles } from './vehicleRecord';

const codes = Authority.enterApply;

export function readableEnterApply(call: Call, id: string) {
  const apply = call.model.enterApplies.get(id);
  requireReadable(call, apply.orderId);
  return apply;
}

/** Refuses anybody who takes no machines onto sites. */
export function requireDeliveryBd(id: string | undefined): void {
  if (!holders('DELIVER_BD').some(holder => holder.id === id)) refuse('请选择交付BD');
}

/** Machines are asked for at a site, and how far they are. */
export const enterApplies = area({
  title: '进场申请',
  handlers: {
    'enter.enterApplyList': (call, query) => {
      requireCode(call.user, codes.enterApplyTab);
      const applies = readable(call, call.model.enterApplies.all, ({ orderId }) => orderId);
      const rows = applies.map(apply => enterApplyRecord(call, apply));
      return sitePage(rows, query, ['customerName', 'customerCode', 'code', 'projectName']);
    },
    'enter.enterApplyDetail': (call, { enterApplyId }) =>
      enterApplyRecord(call, readableEnterApply(call, enterApplyId)),

    'enter.enterApplyCancel': (call, { enterApplyId }) => {
      requireCode(call.user, codes.enterApplyCancel);
      cancelApply(call.model, readableEnterApply(call, enterApplyId).id);
    },
    'enter.distributeBD': (call, { enterApplyId, deliverBdId }) => {
      requireCode(call.user, codes.enterApplyDistribute);
      requireDeliveryBd(deliverBdId);
      readableEnterApply(call, enterApplyId).deliverBdId = deliverBdId;
    },

    'enter.noticeTenantList': (call, { enterApplyId: applyId }) => {
      readableEnterApply(call, applyId);
      return where(call.model.enterNotices.all, { applyId }).map(notice => enterNoticeRecord(call, notice));
    },
    'enter.deviceList': (call, { enterApplyId, status }) => {
      const { id: applyId } = readableEnterApply(call, enterApplyId);
      const { devices } = comingFor(call.model, { applyId });
      return onVehicles(call.model, inState(devices, status));
    },
  },
});
