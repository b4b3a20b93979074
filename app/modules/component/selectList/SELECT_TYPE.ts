import { api } from '@/api/api';
import type { AnyQuery, ListCall } from '@/api/Calls';

/** What the screen `SelectListPage` lists, and how. */
export interface SelectListConfig {
  API: ListCall<object, AnyQuery>;
  PageName?: string;
  searchPlaceholder?: string;
  /** The field that the row shows, and that the listener gets as `label`. Default: "name". */
  labelField?: string;
  /** The field that the listener gets as `value`. Default: "id". */
  valueField?: string;
  /** The server sends one page at a time and does the searching. Otherwise it sends the whole list, by letter. */
  paging?: boolean;
  /** The layout of the rows. Default: only the label. */
  selectType?: 'project' | 'customer' | 'channel' | 'channelCustomer' | 'tenantlist';
  /** In units of the 375-wide design. Default: 40. */
  itemHeight?: number;
  /** Adds a merchant's signer and phone number, both in the row and in the listener's `label`. */
  labelShow?: boolean;
  /** Lets the user add a customer or a project that isn't in the list. */
  acceptNewCustomer?: boolean;
  acceptNewProject?: boolean;
  /** Sent with every request. */
  param?: Record<string, unknown>;
  /** Either adds a checkbox to list only projects that the user created or that the customer is related to. */
  onlyMe?: boolean;
  onlyRelaAndMe?: boolean;
  /** Marks the projects that the customer is related to. */
  showExistRelaLabel?: boolean;
  customerId?: string;
}

const tenant = {
  PageName: '选择商户',
  searchPlaceholder: '搜索商户',
  labelField: 'tenantName',
  valueField: 'tenantId',
};

const project = {
  PageName: '选择工程',
  labelField: 'projectName',
  selectType: 'project',
  itemHeight: 76,
} as const;

const customer = { PageName: '选择客户', selectType: 'customer', itemHeight: 76 } as const;

/** The lists from which forms pick a record. Screens use an entry as it is, or a copy with some fields changed. */
export const SELECT_TYPE = {
  tenant: { ...tenant, API: api.merchant.selectGroupList },
  tenantlist: {
    ...tenant,
    API: api.common.getTenantList,
    paging: true,
    selectType: 'tenantlist',
    labelShow: true,
  },
  project: { ...project, API: api.project.groupList, searchPlaceholder: '搜索工程' },
  /** At first, it only shows projects that the user created or that the customer is related to. */
  pagedProject: {
    ...project,
    API: api.project.pageForVisitSelect,
    searchPlaceholder: '搜索工程名称、编码',
    paging: true,
    onlyRelaAndMe: true,
  },
  enterpriseCustomer: {
    API: api.customer.enterpriseGroupList,
    PageName: '选择企业客户',
    searchPlaceholder: '搜索企业客户',
  },
  customer: { ...customer, API: api.customer.selectGroupList, searchPlaceholder: '搜索客户名称' },
  pagedCustomer: {
    ...customer,
    API: api.customer.customerSelectList,
    searchPlaceholder: '搜索客户名称、编码或联系人',
    paging: true,
  },
  channel: {
    API: api.channel.channelUserList,
    PageName: '我的渠道',
    searchPlaceholder: '搜索渠道',
    selectType: 'channel',
    itemHeight: 76,
  },
  businessCustomer: {
    API: api.customer.selectGroupList,
    PageName: '选择商机归属客户',
    searchPlaceholder: '搜索客户',
    selectType: 'channelCustomer',
    itemHeight: 76,
  },
} satisfies Record<string, SelectListConfig>;
