import type { Call } from '../../Area';
import { requireReadable } from './siteRights';

export function readableExitNotice(call: Call, id: string) {
  const notice = call.model.exitNotices.get(id);
  requireReadable(call, call.model.exitApplies.get(notice.applyId).orderId);
  return notice;
}
