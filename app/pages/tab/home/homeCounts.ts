import type { RoleItem } from '@/stores/userStore';

type Counts = Record<string, number | null | undefined>;

/** What the server counts for the home page. */
export interface HomeStatistics {
  role?: string;
  salesBdStatistics?: Counts;
  merchantsBdStatistics?: Counts;
  otherRoleStatistics?: Counts;
}

/** One number of the home page, which opens the list it was counted from. */
export interface StatisticCell {
  name: string;
  key: string;
  route: string;
  params?: object;
}

/** Something that waits for the user. */
export interface TaskCell extends StatisticCell {
  /** Drawn only for users who hold this permission code. */
  code: string;
}

type ByRole<Cell> = Partial<Record<string, Cell[]>>;

const CUSTOMER_VISITS = { initialRouteName: '客户拜访' };
const MERCHANT_VISITS = { initialRouteName: '商户拜访' };

export const STATISTICS: ByRole<StatisticCell> = {
  MERCHANTS_BD: [
    { name: '今日新增商户', key: 'todayNewTenants', route: 'MerchantList' },
    { name: '商户储备', key: 'tenantReserve', route: 'MerchantList' },
    { name: '今日商户拜访', key: 'todayTenantVisit', route: 'VisitTabList', params: MERCHANT_VISITS },
    { name: '设备品类', key: 'deviceCategories', route: 'DeviceList' },
    { name: '可租赁设备台量', key: 'rentableDeviceQuantity', route: 'MerchantList' },
    { name: '在租设备台量', key: 'leasedDeviceQuantity', route: 'Order' },
  ],
  SALES_BD: [
    { name: '今日新增客户', key: 'todayNewCustomers', route: 'CustomerList' },
    { name: '客户储备', key: 'customerReserve', route: 'CustomerList' },
    { name: '工程储备', key: 'projectReserve', route: 'ProjectList' },
    { name: '今日客户拜访', key: 'todayCustomerVisit', route: 'VisitTabList', params: CUSTOMER_VISITS },
    { name: '有效线索', key: 'effectiveClue', route: 'ClueTab' },
    { name: '有效商机', key: 'effectiveBusiness', route: 'BusinessList' },
  ],
  OTHER: [
    { name: '客户储备', key: 'customerReserve', route: 'CustomerList' },
    { name: '商户储备', key: 'tenantReserve', route: 'MerchantList' },
    { name: '工程储备', key: 'projectReserve', route: 'ProjectList' },
    { name: '今日客户拜访', key: 'todayCustomerVisit', route: 'VisitTabList', params: CUSTOMER_VISITS },
    { name: '今日商户拜访', key: 'todayTenantVisit', route: 'VisitTabList', params: MERCHANT_VISITS },
    { name: '可租赁设备台量', key: 'rentableDeviceQuantity', route: 'DeviceList' },
    { name: '有效商机', key: 'effectiveBusiness', route: 'BusinessList' },
    { name: '待签客端订单', key: 'waitSignCustomerOrder', route: 'Order' },
    { name: '待签客端合同', key: 'waitSignCustomerContract', route: 'ContractList' },
  ],
};

const PENDING_CLUES = { pageCode: 'ChannelClueList', status: 'PENDING' };

export const TASKS: ByRole<TaskCell> = {
  MERCHANTS_BD: [
    { name: '转租商机', key: 'subleaseBusiness', route: 'BusinessList', code: 'MERCHANT_BUSINESS' },
    { name: '待签订单', key: 'waitSignOrder', route: 'Order', code: 'MERCHANT_ORDER' },
    { name: '待签合同', key: 'waitSignContract', route: 'ContractList', code: 'MERCHANT_CONTRACT' },
  ],
  SALES_BD: [
    { name: '待处理线索', key: 'waitClue', route: 'ClueTab', params: PENDING_CLUES, code: 'CLUE' },
    { name: '待签订单', key: 'waitSignOrder', route: 'Order', code: 'CUSTOMER_ORDER' },
    { name: '待签合同', key: 'waitSignContract', route: 'ContractList', code: 'CUSTOMER_CONTRACT' },
  ],
};

/** The role whose cells are shown, and their counts. */
export interface HomeCounts {
  role: string;
  counts?: Counts;
}

export const toHomeCounts = (reply: HomeStatistics = {}): HomeCounts => ({
  role: reply.role ?? '',
  counts: reply.salesBdStatistics ?? reply.merchantsBdStatistics ?? reply.otherRoleStatistics ?? {},
});

/** Until the counts are there their places are kept free, by what the user's roles let expect. */
export const expectedCounts = (roles: RoleItem[]): HomeCounts => ({
  role: roles.find(({ code }) => STATISTICS[code])?.code ?? 'OTHER',
});
