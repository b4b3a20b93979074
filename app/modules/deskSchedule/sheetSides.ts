import { api } from '@/api/api';
import type { SideName } from '@/modules/component/party/PARTIES';
import { Authority } from '@/stores/Authority';
import type { WorkOrder } from './WorkOrder';

const codes = Authority.deskSchedule;

/** Customer and merchant each check a sheet by themselves: on either side it has a state and a number of its own. */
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

/** How a sheet stands with one side. Where the server has nothing on that, what the other side has holds for both. */
export function statusOnSide(sheet: WorkOrder, type: SideName) {
  const own = SHEET_SIDES[type];
  const other = SHEET_SIDES[type === 'customer' ? 'tenant' : 'customer'];
  // A text of the other side would belie a state of its own.
  const { status, statusText } = sheet[own.status] || sheet[own.statusText] ? own : other;
  return {
    status: sheet[status],
    statusText: sheet[statusText],
    number: sheet[own.number] || sheet[other.number],
  };
}
