import { sumBy } from 'es-toolkit';
import { area, type Call } from '../../Area';
import { where } from '../../lists';
import { date } from '../../model/clock';
import { readableClues } from '../clues/clues';
import { deviceCategories } from '../referenceData/deviceCategories';
import { ofReadableCustomers } from '../customers/customerRights';
import { visibleCustomers } from '../customers/customers';
import type { VisitType } from '../visits/Visit';
import { readableVisits } from '../visits/visits';

const isToday = (time: string) => time.startsWith(date());

const visitsToday = (call: Call, type: VisitType) =>
  readableVisits(call, type).filter(({ visitTime }) => isToday(visitTime)).length;

const customerSide = (call: Call) => ({
  customerReserve: visibleCustomers(call).length,
  // By default, the list of projects shows only those that the user has added.
  projectReserve: where(call.model.projects.all, { creatorId: call.user.id }).length,
  todayCustomerVisit: visitsToday(call, 'CUSTOMER'),
  effectiveBusiness: ofReadableCustomers(call, call.model.opportunities.all).filter(
    ({ statusCode }) => statusCode !== 'DEFEAT',
  ).length,
});

/** The number of machines that are free to be rented. */
const freeMachines = ({ model }: Call) =>
  sumBy(
    model.deviceModels.all.flatMap(({ counts }) => counts),
    ({ deviceCount }) => deviceCount,
  );

const unsigned = (call: Call, records: { customerId: string; status: string }[]) =>
  where(ofReadableCustomers(call, records), { status: 'WAIT_SIGN' }).length;

/** The numbers on the home tab for each role. Each is counted from the records that its list shows. */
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

/** The parts of the home tabs around their tiles. */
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
