import { api } from '@/api/api';
import type { AnyQuery, ListCall } from '@/api/Calls';

/** What the select-list screen lists, and how. */
export interface SelectListConfig {
  API: ListCall<object, AnyQuery>;
  PageName?: string;
  searchPlaceholder?: string;
  /** Shown in the row and given to the listener as its `label`; "name" when absent. */
  labelField?: string;
  /** "id" when absent. */
  valueField?: string;
  /** The server sends page by page and searches itself; otherwise it sends everything at once, by letter. */
  paging?: boolean;
  /** Layout of the rows; plain when absent. */
  selectType?: 'project' | 'customer' | 'channel' | 'channelCustomer' | 'tenantlist';
  /** In design units; 40 when absent. */
  itemHeight?: number;
  /** Merchants are shown, and given to the listener, with who signs for them. */
  labelShow?: boolean;
  /** Offers to add a customer, or a project, that is not in the list. */
  acceptNewCustomer?: boolean;
  acceptNewProject?: boolean;
  /** Sent with every request. */
  param?: Record<string, unknown>;
  /** Either of them offers to see only the records that the user created or is related to. */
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

/** The lists that forms choose a record from. Screens pass one as it is, or a copy with other fields. */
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
  /** At first only those that the user has to do with. */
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
