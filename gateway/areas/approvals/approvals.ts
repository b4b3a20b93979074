import { pick } from 'es-toolkit';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { visibleCustomers } from '../customers/customers';
import { dictText } from '../referenceData/dictionaries';
import { isAuthenticated } from '../parties/authentication';
import { findUser } from '../people/users';
import type { Approval } from './Approval';

const TYPES = { ENTERPRISE_INFO: '企业信息', PERSONAL_INFO: '个人信息' };

/** The submissions of all customers that the user may see, with the documents to check. */
function visibleApprovals(call: Call) {
  const customers = new Map(visibleCustomers(call).map(customer => [customer.id, customer]));
  return call.model.approvals.all.flatMap(approval => {
    const customer = customers.get(approval.customerId);
    if (!customer) return [];
    const { customerId, approverId, type, status } = approval;
    // The customer has signed online in the meantime, which verified them. There's nothing left to decide.
    const isSettled = isAuthenticated(call.model, call.model.customers.get(customerId));
    if (status === 'WAIT_APPROVE' && isSettled) return [];
    return {
      ...approval,
      typeDesc: TYPES[type],
      statusDesc: dictText('CUSTOMER_APPROVE_STATUS', status),
      approver: approverId && findUser({ id: approverId }).realName,
      customerName: customer.name,
      ...pick(customer, ['salesBdName', 'unifiedSocialCreditCode', 'legalPerson', 'authorizationLetter']),
      ...pick(customer, ['contractSignerName', 'contractSignerIdNumber', 'contractSignerPhone']),
      ...pick(customer, ['idCardFront', 'idCardBack']),
    };
  });
}

/** Stores a decision. A submission can be decided only once. */
function decide(call: Call, id: string, decision: Pick<Approval, 'status' | 'rejectedReason'>): Approval {
  requirePermission(call.user, Authority.menu.customer);
  const found = where(visibleApprovals(call), { id })[0] ?? refuse('记录不存在或已被删除');
  if (found.status !== 'WAIT_APPROVE') refuse(`该信息已由${found.approver}审核`);
  return call.model.approvals.change(id, { ...decision, approverId: call.user.id, approveTime: time() });
}

/** Reviews of the documents that prove a customer's identity. */
export const approvals = area({
  title: '客户信息审核',
  handlers: {
    'approve.list': (call, { type, status, search: text, ...query }) => {
      requirePermission(call.user, Authority.menu.customer);
      const rows = where(visibleApprovals(call), { type, status });
      return paginate(search(rows, text, ['customerName', 'salesBdName', 'approver']), query);
    },

    'approve.pass': (call, { id }) => {
      const { customerId } = decide(call, id, { status: 'APPROVED' });
      const { enterpriseId, signerId } = call.model.customers.get(customerId);
      if (enterpriseId) call.model.enterprises.change(enterpriseId, { realNameAuth: 'VERIFIED' });
      else call.model.signers.change(signerId, { realNameAuth: 'VERIFIED' });
      return true;
    },

    'approve.reject': (call, form) => {
      requireFields(form, { rejectReason: '拒绝原因' });
      decide(call, form.id, { status: 'REJECTED', rejectedReason: form.rejectReason });
      return true;
    },
  },
});
