import { api } from '@/api/api';
import type { SideName } from '@/modules/component/party/PARTIES';
import { Authority } from '@/stores/Authority';
import type { WorkOrder } from './WorkOrder';

const codes = Authority.deskSchedule;

/** A sheet is reviewed separately for the customer and for the merchant, and has a status and a number for each. */
export const SHEET_SIDES = {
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

/** A sheet's status and number for one side. If the server sends none, those of the other side apply. */
export function statusOnSide(sheet: WorkOrder, type: SideName) {
  const own = SHEET_SIDES[type];
  const other = SHEET_SIDES[type === 'customer' ? 'tenant' : 'customer'];
  // Status and text have to come from the same side, or they might contradict each other.
  const { status, statusText } = sheet[own.status] || sheet[own.statusText] ? own : other;
  return {
    status: sheet[status],
    statusText: sheet[statusText],
    number: sheet[own.number] || sheet[other.number],
  };
}
