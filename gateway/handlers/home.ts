import type { Area, Call } from '../Area';
import { date } from '../model/clock';
import { deviceCategories } from '../model/deviceCategories';
import { visibleCustomers } from './customers';

/** What the home page counts, by the names of its cells. A count comes from the same records as the list behind it. */
const counts: Record<string, (call: Call) => number> = {
  deviceCategories: () => deviceCategories.length,
  customerReserve: call => visibleCustomers(call).length,
  todayNewCustomers: call =>
    visibleCustomers(call).filter(({ createTime }) => createTime.startsWith(date())).length,
};

/** Role → where the reply holds its counts. */
const STATISTICS = {
  SALES_BD: 'salesBdStatistics',
  MERCHANTS_BD: 'merchantsBdStatistics',
  OTHER: 'otherRoleStatistics',
};

/** What the home tabs show around their tiles. */
export const home: Area = {
  title: '首页',
  handlers: {
    'user.getHomeInfo': call => {
      const role =
        (['SALES_BD', 'MERCHANTS_BD'] as const).find(one => call.user.roles.includes(one)) ?? 'OTHER';
      const counted = Object.entries(counts).map(([cell, count]) => [cell, count(call)]);
      return { role, [STATISTICS[role]]: Object.fromEntries(counted) as Record<string, number> };
    },
    'ticket.treatmentSize': ({ model }) => model.waitingTickets,
    'common.getNoticeBoardList': ({ model }) => model.notices,
    'user.getEnterLimitDate': ({ model }) => model.enterLimitDate,
    'user.oauth2Diduda': ({ origin, user }) => `${origin}/crm/home?userId=${user.id}`,
  },
  outside: [{ label: '客户提交一张客服工单', run: model => void model.waitingTickets++ }],
};
