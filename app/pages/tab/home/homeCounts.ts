import type { RoleItem } from '@/stores/userStore';

declare module '@/api/Calls' {
  interface Calls {
    'user.getHomeInfo': () => HomeStatistics | undefined;
  }
}

type Counts = Record<string, number | null | undefined>;

/** The statistics that the server sends for the home page. */
export interface HomeStatistics {
  role?: string;
  salesBdStatistics?: Counts;
  merchantsBdStatistics?: Counts;
  otherRoleStatistics?: Counts;
}

/** A count on the home page. It opens the list that it belongs to. */
export interface StatisticCell {
  name: string;
  key: string;
  open: () => void;
}

/** A count of tasks that are waiting for the user. */
export interface TaskCell extends StatisticCell {
  /** Shown only to users with this permission code. */
  code: string;
}

type ByRole<Cell> = Partial<Record<string, Cell[]>>;

const CUSTOMER_VISITS = { initialRouteName: '客户拜访' };
const MERCHANT_VISITS = { initialRouteName: '商户拜访' };

export const STATISTICS: ByRole<StatisticCell> = {
  MERCHANTS_BD: [
    { name: '今日新增商户', key: 'todayNewTenants', open: () => $navigate('MerchantList') },
    { name: '商户储备', key: 'tenantReserve', open: () => $navigate('MerchantList') },
    { name: '今日商户拜访', key: 'todayTenantVisit', open: () => $navigate('VisitTabList', MERCHANT_VISITS) },
    { name: '设备品类', key: 'deviceCategories', open: () => $navigate('DeviceList') },
    { name: '可租赁设备台量', key: 'rentableDeviceQuantity', open: () => $navigate('MerchantList') },
    { name: '在租设备台量', key: 'leasedDeviceQuantity', open: () => $navigate('Order') },
  ],
  SALES_BD: [
    { name: '今日新增客户', key: 'todayNewCustomers', open: () => $navigate('CustomerList') },
    { name: '客户储备', key: 'customerReserve', open: () => $navigate('CustomerList') },
    { name: '工程储备', key: 'projectReserve', open: () => $navigate('ProjectList') },
    {
      name: '今日客户拜访',
      key: 'todayCustomerVisit',
      open: () => $navigate('VisitTabList', CUSTOMER_VISITS),
    },
    { name: '有效线索', key: 'effectiveClue', open: () => $navigate('ClueTab') },
    { name: '有效商机', key: 'effectiveBusiness', open: () => $navigate('BusinessList') },
  ],
  OTHER: [
    { name: '客户储备', key: 'customerReserve', open: () => $navigate('CustomerList') },
    { name: '商户储备', key: 'tenantReserve', open: () => $navigate('MerchantList') },
    { name: '工程储备', key: 'projectReserve', open: () => $navigate('ProjectList') },
    {
      name: '今日客户拜访',
      key: 'todayCustomerVisit',
      open: () => $navigate('VisitTabList', CUSTOMER_VISITS),
    },
    { name: '今日商户拜访', key: 'todayTenantVisit', open: () => $navigate('VisitTabList', MERCHANT_VISITS) },
    { name: '可租赁设备台量', key: 'rentableDeviceQuantity', open: () => $navigate('DeviceList') },
    { name: '有效商机', key: 'effectiveBusiness', open: () => $navigate('BusinessList') },
    { name: '待签客端订单', key: 'waitSignCustomerOrder', open: () => $navigate('Order') },
    { name: '待签客端合同', key: 'waitSignCustomerContract', open: () => $navigate('ContractList') },
  ],
};

const PENDING_CLUES = { pageCode: 'ChannelClueList', status: 'PENDING' } as const;

export const TASKS: ByRole<TaskCell> = {
  MERCHANTS_BD: [
    {
      name: '转租商机',
      key: 'subleaseBusiness',
      open: () => $navigate('BusinessList'),
      code: 'MERCHANT_BUSINESS',
    },
    { name: '待签订单', key: 'waitSignOrder', open: () => $navigate('Order'), code: 'MERCHANT_ORDER' },
    {
      name: '待签合同',
      key: 'waitSignContract',
      open: () => $navigate('ContractList'),
      code: 'MERCHANT_CONTRACT',
    },
  ],
  SALES_BD: [
    { name: '待处理线索', key: 'waitClue', open: () => $navigate('ClueTab', PENDING_CLUES), code: 'CLUE' },
    { name: '待签订单', key: 'waitSignOrder', open: () => $navigate('Order'), code: 'CUSTOMER_ORDER' },
    {
      name: '待签合同',
      key: 'waitSignContract',
      open: () => $navigate('ContractList'),
      code: 'CUSTOMER_CONTRACT',
    },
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

/** The placeholder until the counts are loaded. It reserves their space, judging by the user's roles. */
export const expectedCounts = (roles: RoleItem[]): HomeCounts => ({
  role: roles.find(({ code }) => STATISTICS[code])?.code ?? 'OTHER',
});
