import { sumBy } from 'es-toolkit';
import { area, type Call } from '../../Area';
import { where } from '../../lists';
import { date } from '../../model/clock';
import { readableClues } from '../clues/clues';
import { deviceCategories } from '../lookUps/deviceCategories';
import { ofReadableCustomers } from '../customers/customerRights';
import { visibleCustomers } from '../customers/customers';
import type { VisitType } from '../visits/Visit';
import { readableVisits } from '../visits/visits';

const isToday = (time: string) => time.startsWith(date());

const visitsToday = (call: Call, type: VisitType) =>
  readableVisits(call, type).filter(({ visitTime }) => isToday(visitTime)).length;

const customerSide = (call: Call) => ({
  customerReserve: visibleCustomers(call).length,
  // The list shows at first what the user has entered.
  projectReserve: where(call.model.projects.all, { creatorId: call.user.id }).length,
  todayCustomerVisit: visitsToday(call, 'CUSTOMER'),
  effectiveBusiness: ofReadableCustomers(call, call.model.opportunities.all).filter(
    ({ statusCode }) => statusCode !== 'DEFEAT',
  ).length,
});

/** Machines that wait for a customer. */
const freeMachines = ({ model }: Call) =>
  sumBy(
    model.deviceModels.all.flatMap(({ counts }) => counts),
    ({ deviceCount }) => deviceCount,
  );

const unsigned = (call: Call, records: { customerId: string; status: string }[]) =>
  where(ofReadableCustomers(call, records), { status: 'WAIT_SIGN' }).length;

/**
 * What the home page counts for each role, by the names of its cells. A count comes from the same records as the
 * list behind it.
 */
const statistics = {
  SALES_BD: (call: Call) => ({
    salesBdStatistics: {
      ...customerSide(call),
      todayNewCustomers: visibleCustomers(call).filter(({ createTime }) => isToday(createTime)).length,
      effectiveClue: where(readableClues(call, 'own'), { clueStatus: ['PENDING', 'FOLLOWING_UP'] }).length,
      waitClue: where(readableClues(call, 'channel'), { clueStatus: 'PENDING' }).length,
      waitSignOrder: unsigned(call, call.model.customerOrders.all),
      waitSignContract: unsigned(call, call.model.customerContracts.all),
    },
  }),
  MERCHANTS_BD: (call: Call) => ({
    merchantsBdStatistics: {
      todayNewTenants: call.model.merchants.all.filter(({ createTime }) => isToday(createTime)).length,
      tenantReserve: call.model.merchants.all.length,
      todayTenantVisit: visitsToday(call, 'TENANT'),
      deviceCategories: deviceCategories.length,
      rentableDeviceQuantity: freeMachines(call),
      leasedDeviceQuantity: where(call.model.serviceDevices.all, { status: 'RENTING' }).length,
      subleaseBusiness: call.model.subletOrders.all.length,
      waitSignOrder: unsigned(call, call.model.tenantOrders.all),
      waitSignContract: where(call.model.tenantContracts.all, { status: 'WAIT_SIGN' }).length,
    },
  }),
  OTHER: (call: Call) => ({
    otherRoleStatistics: {
      ...customerSide(call),
      tenantReserve: call.model.merchants.all.length,
      todayTenantVisit: visitsToday(call, 'TENANT'),
      rentableDeviceQuantity: freeMachines(call),
      waitSignCustomerOrder: unsigned(call, call.model.customerOrders.all),
      waitSignCustomerContract: unsigned(call, call.model.customerContracts.all),
    },
  }),
};

/** What the home tabs show around their tiles. */
export const home = area({
  title: '首页',
  handlers: {
    'user.getHomeInfo': call => {
      const role =
        (['SALES_BD', 'MERCHANTS_BD'] as const).find(one => call.user.roles.includes(one)) ?? 'OTHER';
      return { role, ...statistics[role](call) };
    },
    'ticket.treatmentSize': ({ model }) => model.waitingTickets,
    'common.getNoticeBoardList': ({ model }) => model.notices,
    'user.getEnterLimitDate': ({ model }) => model.enterLimitDate,
    'user.oauth2Diduda': ({ origin, user }) => `${origin}/crm/home?userId=${user.id}`,
  },
  outside: [
    { label: '客户提交一张客服工单', run: model => void model.waitingTickets++ },
    { label: '客服工单全部处理完毕', run: model => void (model.waitingTickets = 0) },
  ],
});
