import type { VisitForm, VisitQuery } from '@/modules/component/visit/visits';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { refuse, requirePermission } from '../../refuse';
import { readableCustomers } from '../customers/customerRights';
import { merchantPurposes } from './merchantPurposes';
import type { Visit, VisitType } from './Visit';
import { readVisitForm } from './visitForm';
import { visitRecord } from './visitRecord';
import { visitTargets } from './visitTargets';

/** The visits that the user may see. A visit to a customer is visible to users who may see the customer. */
export function readableVisits(call: Call, type: VisitType): Visit[] {
  const all = where(call.model.visits.all, { type });
  return type === 'CUSTOMER' ? where(all, { targetId: readableCustomers(call).map(({ id }) => id) }) : all;
}

/** The sub-purposes of a purpose, for visits to merchants. */
const within = (purposeId?: string) =>
  merchantPurposes.find(({ id }) => id === purposeId)?.children?.map(({ id }) => id);

const list = (type: VisitType) => (call: Call, query: VisitQuery) => {
  requirePermission(call.user, Authority.menu.visit);
  const { prefix, find } = visitTargets[type];
  const targetId = query[`${prefix}Id`];
  if (targetId) find(call, targetId);
  const one = query.visitObjective ?? query.visitSubPurposeId;
  const wanted = one ? [one] : within(query.visitPurposeId);
  const rows = where(readableVisits(call, type), { targetId })
    .filter(({ purposes }) => !wanted || purposes.some(purpose => wanted.includes(purpose)))
    .map(visitRecord(call));
  return paginate(search(rows, query.search, [`${prefix}Name`, 'creator']), query);
};

const details =
  (type: VisitType) =>
  (call: Call, { id }: { id: string }) => {
    requirePermission(call.user, Authority.menu.visit);
    const visit = where(readableVisits(call, type), { id })[0] ?? refuse('记录不存在或已被删除');
    return visitRecord(call)(visit);
  };

const add = (type: VisitType) => (call: Call, form: VisitForm) => {
  requirePermission(call.user, visitTargets[type].addCode);
  return call.model.visits.add({ ...readVisitForm(call, type, form), type, creatorId: call.user.id }).id;
};

const edit =
  (type: VisitType) =>
  (call: Call, { id, ...form }: VisitForm) => {
    const { addCode, editCode } = visitTargets[type];
    // The app offers to edit a visit in the list with one permission, and in its details with the other.
    requirePermission(call.user, editCode, addCode);
    const visit = call.model.visits.get(id);
    if (visit.creatorId !== call.user.id) refuse('只能修改自己的拜访记录');
    call.model.visits.change(visit.id, readVisitForm(call, type, form, visit));
  };

/** Visits to customers, merchants and projects. */
export const visits = area({
  title: '拜访',
  handlers: {
    'visit.visitCustomer': list('CUSTOMER'),
    'visit.visitCustomerDetails': details('CUSTOMER'),
    'visit.visitCustomerAdd': add('CUSTOMER'),
    'visit.visitCustomerEdit': edit('CUSTOMER'),

    'visit.visitTenant': list('TENANT'),
    'visit.visitTenantDetails': details('TENANT'),
    'visit.visitTenantAdd': add('TENANT'),
    'visit.visitTenantEdit': edit('TENANT'),
    'merchant.getPurposeList': () => merchantPurposes,

    'visit.visitProject': list('PROJECT'),
    'visit.visitProjectDetails': details('PROJECT'),
    'visit.visitProjectAdd': add('PROJECT'),
    'visit.visitProjectEdit': edit('PROJECT'),
  },
});
