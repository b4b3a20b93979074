import { pick } from 'es-toolkit';
import type { SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';
import { refuse, requireFields, requireMobile } from '../../refuse';
import { cancelReasons } from './cancelReasons';
import type { OrderContacts, SignedPaper } from './Order';

/** Whom the editor of an order names. */
export function readContacts(form: OrderContacts): OrderContacts {
  requireFields(form, { partyAContacts: '出租方联系人', partyAPhone: '联系人电话' });
  requireMobile(form.partyAPhone, '联系人电话');
  requireMobile(form.partyBPhone, '联系人电话');
  return pick(form, [
    'partyAContacts',
    'partyAPhone',
    'partyBContacts',
    'partyBPhone',
    'partyBContactName',
    'partyBContactPhone',
    'customerContactName',
    'customerContactPhone',
  ]);
}

export function readAuthorizers(form: { authorizers?: SiteAuthorizer[] }): SiteAuthorizer[] {
  requireFields(form, { authorizers: '现场授权人' });
  return form.authorizers ?? [];
}

/** What was signed on paper has to be there to see. Where no kind of contract is named, its date is enough. */
export function readPaper(form: SignedPaper): SignedPaper {
  const { orderContractsType, signDate, contractSignDate } = form;
  if (orderContractsType) requireFields(form, { orderAttachmentList: '订单文件' });
  requireFields(form, { signDate: '订单签约日期' });
  // With another kind of contract that date is a leftover, and not shown.
  const hasContract = orderContractsType === 'STANDARD_ORDER_CONTRACTS' && !!contractSignDate;
  if (hasContract && signDate < contractSignDate) refuse('合同签约日期不能晚于订单签约日期');
  return pick(form, [
    'orderContractsType',
    'orderAttachmentList',
    'signDate',
    'contracts',
    'contractSignDate',
    'signContract',
  ]);
}

export interface Cancellation {
  defeatId: string;
  defeatSubId?: string | null;
  causeContent?: string | null;
}

/** Why an order is given up: the chosen reason, and what was added to it. */
export function readReason(form: Cancellation): string {
  requireFields(form, { defeatId: '一级取消原因' });
  const reason = cancelReasons.find(({ id }) => id === form.defeatId) ?? refuse('取消原因不存在');
  const part = reason.children?.find(({ id }) => id === form.defeatSubId);
  if (reason.children && !part) refuse('二级取消原因不能为空');
  return [(part ?? reason).defeatName, form.causeContent].filter(Boolean).join('：');
}
