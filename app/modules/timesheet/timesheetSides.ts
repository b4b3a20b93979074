import { api } from '@/api/api';
import type { SideName } from '@/modules/component/party/PARTIES';
import { Authority } from '@/stores/Authority';
import type { WorkOrder } from './WorkOrder';

const codes = Authority.deskSchedule;

/** A timesheet is reviewed separately for the customer and for the merchant, and has a status and a number for each. */
export const TIMESHEET_SIDES = {
  customer: {
    lookCode: codes.DESK_SCHEDULE_CUSTOMER,
    list: api.deskSchedule.listCustomer,
    load: api.deskSchedule.detailCustomer,
    states: 'workOrderCustomer',
    status: 'customerStatus',
    statusText: 'customerStatusDesc',
    number: 'codeCustomer',
    party: { name: '承租方', field: 'lesseeName' },
  },
  tenant: {
    lookCode: codes.DESK_SCHEDULE_TENANT,
    list: api.deskSchedule.listTenant,
    load: api.deskSchedule.detailTenant,
    states: 'workOrderTenant',
    status: 'tenantStatus',
    statusText: 'tenantStatusDesc',
    number: 'codeTenant',
    party: { name: '出租方', field: 'rentName' },
  },
} as const;

/** A timesheet's status and number for one side. If the server sends none, those of the other side apply. */
export function statusOnSide(timesheet: WorkOrder, type: SideName) {
  const own = TIMESHEET_SIDES[type];
  const other = TIMESHEET_SIDES[type === 'customer' ? 'tenant' : 'customer'];
  // Status and text have to come from the same side, or they might contradict each other.
  const { status, statusText } = timesheet[own.status] || timesheet[own.statusText] ? own : other;
  return {
    status: timesheet[status],
    statusText: timesheet[statusText],
    number: timesheet[own.number] || timesheet[other.number],
  };
}
