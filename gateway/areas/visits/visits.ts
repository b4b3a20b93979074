import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import { type PageQuery, page } from '../../lists';
import { customerOf } from '../customers/customerRecord';
import { ofReadableCustomers } from '../customers/customerRights';
import { dictText } from '../lookUps/dictionaries';
import { findUser } from '../people/users';
import type { Visit } from './Visit';
import { requireCode } from '../../refuse';

const visitRow = (call: Call) => (visit: Visit) => ({
  ...visit,
  type: 'CUSTOMER',
  customerName: customerOf(call, visit.customerId).name,
  creator: findUser({ id: visit.creatorId }).realName,
  visitModeLabel: dictText('VISIT_MODE', visit.visitMode),
  objectModels: visit.visitObjectives.map(visitObjective => ({
    visitObjective,
    visitObjectiveDesc: dictText('VISIT_CUSTOMER_OBJECTIVE', visitObjective),
  })),
});

/** Visits in the field. */
export const visits: Area = {
  title: '拜访',
  handlers: {
    'visit.visitCustomer': (call, { customerId, ...query }: PageQuery & { customerId?: string }) => {
      requireCode(call.user, Authority.menu.visit);
      return page(ofReadableCustomers(call, call.model.visits.all, customerId).map(visitRow(call)), query);
    },
  },
};
