import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { businessStatusOptions } from '@/config/enums/businessEnums';
import { contractStatusOptions } from '@/config/enums/contractStatus';
import { BaseStoreClass } from './BaseStoreClass';
import type { FilterType } from './filterStore';
import { loadLists } from './loadLists';

declare module '@/api/Calls' {
  interface Calls {
    'common.getDictList': (query: { dictType: string }) => DictItem[];
    'common.getThirdPartyDictList': (query: { dictType: string }) => DictItem[];
    'thirdParty.dictList': (query: { dictType: string }) => DictItem[];
  }
}

/** A dictionary entry as the server sends it. */
export interface DictItem {
  code: string;
  name: string;
}

/** An option of a picker or filter. */
export interface OptionItem<Value = string> {
  value: Value;
  label: string;
}

/** The names of the dictionaries in the app, and their codes on the server. */
export const DICT_TYPE = {
  projectScale: 'PROJECT_SCALE',
  buildField: 'BUILD_FIELD',
  enterpriseType: 'ENTERPRISE_TYPE',
  businessCoverage: 'BUSINESS_COVERAGE',
  stopType: 'PERFORMANCE_STOP_TYPE',
  constructionContent: 'CONSTRUCTION_CONTENT',
  personnelSize: 'PERSONNEL_SIZE',
  enterprise: 'ENTERPRISE',
  sales: 'SALES_BD',
  salesPrimaryRegion: 'SALES',
  merchantsPrimaryRegion: 'MERCHANTS',
  merchants: 'MERCHANTS_BD',
  customerSource: 'CUSTOMER_SOURCE',
  tenantSource: 'TENANT_SOURCE',
  constructionType: 'CONSTRUCTION_TYPE',
  clueConstructionType: 'CLUE_CONSTRUCTION_TYPE',
  customerLevel: 'CUSTOMER_LEVEL',
  customerType: 'CUSTOMER_TYPE',
  decisionMakerAge: 'DECISION_MAKER_AGE',
  deviceType: 'DEVICE_TYPE',
  registeredCapital: 'REGISTERED_CAPITAL',
  visit_customer_objective: 'VISIT_CUSTOMER_OBJECTIVE',
  visit_tenant_objective: 'VISIT_TENANT_OBJECTIVE',
  visit_project_objective: 'VISIT_PROJECT_OBJECTIVE',
  visit_mode: 'VISIT_MODE',
  businessStatus: 'BUSINESS_STATUS',
  subletBusinessStatus: 'SUBLET_BUSINESS_STATUS',
  contractStatus: 'CONTRACT_STATUS',
  orderStatus: 'ORDER_STATUS',
  approve_status: 'CUSTOMER_APPROVE_STATUS',
  signSealAfterDay: 'BUSINESS_PAYMENT_TERM_AFTER_SIGHT',
  workOrderCustomer: 'WORK_ORDER_STATUS_CUSTOMER',
  workOrderTenant: 'WORK_ORDER_STATUS_TENANT',
  billingStatus: 'BILLING_STATUS',
  billStatus: 'BILL_STATUS',
  refuseEnterRemarks: 'ENTER_REFUSE_TYPE',
  constructionStage: 'PROJECT_CONSTRUCTION_STAGE',
  customerRole: 'CUSTOMER_ROLE',
} as const;

export type DictKey = keyof typeof DICT_TYPE;
export type DictCode = (typeof DICT_TYPE)[DictKey];

type Source = (code: never, extra: object) => Promise<object[]>;

const general = (dictType: DictCode) => api.common.getDictList({ dictType });
const shared = (dictType: DictCode) => api.common.getThirdPartyDictList({ dictType });
const customers = () => api.common.getCustomerData({ nature: 'ENTERPRISE' });
const usersByRole = (roleCode: DictCode, extra: object) => api.common.getUserByRole({ roleCode, ...extra });
const primaryRegions = (type: FilterType) => api.server.getPrimaryRegion({ type });

/** The sources of lists that aren't general dictionaries. */
const SOURCES: { [Code in DictCode]?: Source } = {
  ENTERPRISE: customers,
  SALES_BD: usersByRole,
  MERCHANTS_BD: usersByRole,
  SALES: primaryRegions,
  MERCHANTS: primaryRegions,
  VISIT_CUSTOMER_OBJECTIVE: shared,
  VISIT_PROJECT_OBJECTIVE: shared,
  VISIT_TENANT_OBJECTIVE: shared,
  VISIT_MODE: shared,
  BUSINESS_PAYMENT_TERM_AFTER_SIGHT: shared,
  WORK_ORDER_STATUS_CUSTOMER: shared,
  WORK_ORDER_STATUS_TENANT: shared,
  CUSTOMER_APPROVE_STATUS: shared,
  ENTER_REFUSE_TYPE: shared,
  PROJECT_CONSTRUCTION_STAGE: shared,
  CUSTOMER_ROLE: shared,
  BILL_STATUS: shared,
};

/** The lists behind pickers. They aren't cached: each call sends a request. */
class DictStore extends BaseStoreClass {
  /** Lists that are built into the app, for the filters of list screens. */
  readonly dictData = {
    BUSINESS_STATUS: businessStatusOptions.customer,
    SUBLET_BUSINESS_STATUS: businessStatusOptions.sublet,
    CONTRACT_STATUS: contractStatusOptions,
    ORDER_STATUS: [
      { value: 'WAIT_SIGN', label: '待签约' },
      { value: 'SIGNED', label: '已签约' },
      { value: 'CANCELLED', label: '已取消' },
    ],
  };

  /** Loads one list by its code. If that is a role, `extra` filters its users. */
  async getData<Item = DictItem>(code: DictCode, extra: object = {}): Promise<Item[]> {
    return toList<Item>(await (SOURCES[code] ?? general)(code as never, extra));
  }

  /** Loads several lists by their names, for a form: `{ customerLevel: […], … }`. */
  async getCombinationList<Key extends DictKey>(
    keys: readonly Key[],
    callback?: (lists: Record<Key, DictItem[]>) => void,
  ): Promise<Record<Key, DictItem[]>> {
    const lists = await loadLists(keys, key => this.getData(DICT_TYPE[key]));
    callback?.(lists);
    return lists;
  }
}

export const dictStore = new DictStore();
