import { pick } from 'es-toolkit';
import type { SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';
import type { OrderContacts } from '@/modules/order/editor/orderRequest';
import { refuse, requireFields, requireMobile } from '../../refuse';
import { cancelReasons } from './cancelReasons';
import type { SignedPaper } from './Order';

/** Checks the contacts that were entered for an order. */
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

/** Checks a paper order that is uploaded. Its file is required only if a kind of contract was chosen. */
export function readPaper(form: SignedPaper): SignedPaper {
  const { orderContractsType, signDate, contractSignDate } = form;
  if (orderContractsType) requireFields(form, { orderAttachmentList: '订单文件' });
  requireFields(form, { signDate: '订单签约日期' });
  // For other kinds of contract the form hides this date, but may still send an old value.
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

/** The reason for cancelling an order as a text, with the user's explanation. */
export function readReason(form: Cancellation): string {
  requireFields(form, { defeatId: '一级取消原因' });
  const reason = cancelReasons.find(({ id }) => id === form.defeatId) ?? refuse('取消原因不存在');
  const part = reason.children?.find(({ id }) => id === form.defeatSubId);
  if (reason.children && !part) refuse('二级取消原因不能为空');
  return [(part ?? reason).defeatName, form.causeContent].filter(Boolean).join('：');
}
