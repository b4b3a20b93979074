import { type AnalyticsEvent, EventIds } from '@/services/reporting/EventIds';
import type { PictureName } from '@/VyComponent/common/images/images';

/** An entry on a home tab: an icon with a name, which opens a screen. */
export interface EntryTile {
  name: string;
  open: () => void;
  icon: PictureName;
  /** Shown only to users with this permission code. */
  code: string;
  /** A word in a small red badge. */
  tipsText?: string;
  /** Sent to analytics when the tile is pressed. */
  event?: AnalyticsEvent;
}

export interface EntryGroup {
  title: string;
  tiles: EntryTile[];
}

/** Adds a badge to the tile with that permission code. */
export const withBadge = (tiles: EntryTile[], code: string, tipsText: string): EntryTile[] =>
  tipsText ? tiles.map(tile => (tile.code === code ? { ...tile, tipsText } : tile)) : tiles;

/** The bills of joint ventures' customers (联营), on a page of our admin web site. */
export const LEAGUE_BILLS = { uri: '/league/bill/list/customer', par: { title: '客端账单' } };

const customersAndMerchants: EntryGroup = {
  title: '客商管理',
  tiles: [
    { name: '客户管理', open: () => $navigate('CustomerList'), icon: 'workbench_customer', code: 'CUSTOMER' },
    { name: '工程管理', open: () => $navigate('ProjectList'), icon: 'workbench_project', code: 'PROJECT' },
    { name: '商户管理', open: () => $navigate('MerchantList'), icon: 'workbench_merchant', code: 'MERCHANT' },
    { name: '拜访记录', open: () => $navigate('VisitTabList'), icon: 'workbench_visit', code: 'VISIT' },
    { name: '设备查询', open: () => $navigate('DeviceList'), icon: 'workbench_device', code: 'DEVICE' },
    {
      name: '合同审核',
      open: () => $navigate('ContractReview'),
      icon: 'workbench_approve',
      code: 'CONTRACT_APPROVE',
    },
    { name: '机手管理', open: () => $navigate('OperatorList'), icon: 'workbench_operator', code: 'OPERATOR' },
    {
      name: '企业管理',
      open: () => $navigate('EnterpriseList'),
      icon: 'workbench_enterprise',
      code: 'ENTERPRISE',
    },
    {
      name: '设备供给',
      open: () => $navigate('MobileWebView', { uri: '/device/search', title: '设备供给查询' }),
      icon: 'workbench_device_supply',
      code: 'DEVICE_SUPPLY',
      tipsText: '新',
    },
  ],
};

const deals: EntryGroup = {
  title: '交易管理',
  tiles: [
    { name: '线索', open: () => $navigate('ClueTab'), icon: 'workbench_clue', code: 'CLUE' },
    { name: '商机', open: () => $navigate('BusinessList'), icon: 'workbench_business', code: 'BUSINESS' },
    {
      name: '商机审批',
      open: () => $navigate('BusinessApproval'),
      icon: 'workbench_business',
      code: 'BUSINESS_APPROVAL',
    },
    { name: '订单', open: () => $navigate('Order'), icon: 'workbench_order', code: 'ORDER' },
    { name: '合同', open: () => $navigate('ContractList'), icon: 'workbench_contract', code: 'CONTRACT' },
    {
      name: '台班单管理',
      open: () => $navigate('WorkOrderList'),
      icon: 'workbench_work_order',
      code: 'DESK_SCHEDULE',
    },
    {
      name: '台班单管理（新）',
      open: () => $navigate('CustomWebView', { uri: '/work-order-list', title: '台班单管理' }),
      icon: 'workbench_work_order',
      code: 'WORK_ORDER',
      event: EventIds.WorkOrder.ope_home_tbdcheck_ck,
    },
    { name: '账单', open: () => $navigate('Billing'), icon: 'workbench_work_order', code: 'BILLING' },
    {
      name: '岗位管理',
      open: () =>
        $navigate('MobileWebView', { uri: '/job/manage/list', title: '岗位管理', isGradients: true }),
      icon: 'workbench_job',
      code: 'JOB_MANAGE',
    },
  ],
};

const onSite: EntryGroup = {
  title: '履约',
  tiles: [
    { name: '进场', open: () => $navigate('EnterWork'), icon: 'workbench_entry', code: 'ENTER' },
    { name: '退场', open: () => $navigate('ExitWork'), icon: 'workbench_exit', code: 'EXIT' },
    {
      name: '报停',
      open: () => $navigate('ApplySuspensionList'),
      icon: 'apply_suspension',
      code: 'APPLY_SUSPENSION',
    },
    {
      name: '联系客服',
      open: () => $navigate('CustomWebView', { uri: '/ticket/list' }),
      icon: 'workbench_customer_service',
      code: 'CUSTOMER_SERVICE',
      event: EventIds.Home.ope_home_contactcs_ck,
    },
    {
      name: '费用单',
      open: () => $navigate('CustomWebView', { uri: '/fee/list' }),
      icon: 'workbench_work_order',
      code: 'FEE',
    },
  ],
};

const tools: EntryGroup = {
  title: '工具箱',
  tiles: [
    {
      name: '对客报价',
      open: () => $navigate('CustomWebView', { uri: '/query-tool/price' }),
      icon: 'workbench_query_price_tool',
      code: 'QUERY_PRICE_TOOL',
    },
  ],
};

export const WORKBENCH_ENTRIES = [customersAndMerchants, deals, onSite, tools];

export const LEAGUE_ENTRIES: EntryGroup = {
  title: '交易管理',
  tiles: [
    { name: '订单', open: () => $navigate('LeagueOrder'), icon: 'workbench_order', code: 'LEAGUE' },
    {
      name: '账单',
      open: () => $navigate('CustomWebView', LEAGUE_BILLS),
      icon: 'workbench_work_order',
      code: 'LEAGUE_BILL',
    },
  ],
};
