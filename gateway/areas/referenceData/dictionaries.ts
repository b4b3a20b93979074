import { businessStatusOptions } from '@/config/enums/businessEnums';
import { contractStatusOptions } from '@/config/enums/contractStatus';
import { CONSTRUCTION_CONTENT_TYPE } from '@/config/enums/leaseEnums';
import { SIGN_STATUS, SIGN_TYPE } from '@/config/enums/signing';
import { refuse } from '../../refuse';

/** Dictionary type → code → text. */
type Dictionaries = Record<string, Record<string, string>>;

/** A dictionary whose codes are defined in the app as well. */
const textsOf = (options: { value: string; label: string }[]) =>
  Object.fromEntries(options.map(({ value, label }) => [value, label]));

/** The dictionaries of the business service. */
export const businessDictionaries: Dictionaries = {
  PROJECT_SCALE: { SMALL: '小型（5000万以下）', MEDIUM: '中型（5000万-3亿）', LARGE: '大型（3亿以上）' },
  BUILD_FIELD: { HOUSING: '房建', MUNICIPAL: '市政', HIGHWAY: '公路', RAILWAY: '铁路', WATER: '水利' },
  ENTERPRISE_TYPE: { STATE_OWNED: '国企', PRIVATE: '民企', FOREIGN: '外企', JOINT: '合资' },
  BUSINESS_COVERAGE: { CITY: '本市', PROVINCE: '本省', REGION: '跨省', NATION: '全国' },
  PERFORMANCE_STOP_TYPE: { WEATHER: '天气原因', REPAIR: '设备维修', SITE: '现场停工', HOLIDAY: '节假日' },
  CONSTRUCTION_CONTENT: textsOf(Object.values(CONSTRUCTION_CONTENT_TYPE)),
  PERSONNEL_SIZE: { UNDER_50: '50人以下', FROM_50: '50-200人', FROM_200: '200-500人', FROM_500: '500人以上' },
  CUSTOMER_SOURCE: { VISIT: '陌生拜访', REFERRAL: '转介绍', NETWORK: '网络推广', CHANNEL: '渠道推荐' },
  TENANT_SOURCE: { VISIT: '陌生拜访', REFERRAL: '转介绍', NETWORK: '网络推广', OTHERS: '其他' },
  CONSTRUCTION_TYPE: { GENERAL: '总承包', SPECIAL: '专业分包', LABOUR: '劳务分包' },
  CLUE_CONSTRUCTION_TYPE: { HOUSING: '房屋建筑', MUNICIPAL: '市政工程', ROAD: '道路桥梁', PLANT: '厂房' },
  CUSTOMER_LEVEL: { A: 'A级', B: 'B级', C: 'C级', D: 'D级' },
  COOPERATION_STATUS: { COOPERATED: '已合作', INTENTION_CUSTOMER: '意向客户' },
  INFO_PERFECT_STATUS: { PERFECTED: '资料已完善', UN_PERFECTED: '资料待完善' },
  REAL_NAME_AUTH: { VERIFIED: '已实名', UN_VERIFIED: '未实名' },
  ENTERPRISE_AUTH_TYPE: {
    REMIT: '企业收款认证',
    AUTHORIZATION_LETTER: '企业授权书',
    CORPORATE_FACE: '法人人脸认证',
    PAYMENT: '企业打款认证',
  },
  PAYMENT_METHOD: { PREPAYMENT: '预付', CASH: '现款', ACCOUNTING_PERIOD: '账期' },
  TENANT_STATUS: {
    NOT_COOPERATION_TENANT: '未合作',
    SIGNED_TENANT: '已签约',
    COOPERATED_TENANT: '已合作',
  },
  TENANT_PROPERTY: { ENTERPRISE: '企业员工', PERSONAL: '个人商户' },
  TENANT_LEVEL: { LARGE: '区域内头部商户', MEDIUM: '区域内普通商户', SMALL: '区域内小散商户' },
  SUPPLY_COVERAGE: { NATIONAL: '全国', REGIONAL: '大区级', PROVINCIAL: '省级', MUNICIPAL: '市级' },
  LOGISTICS_CAPABILITY: { SUPPORT: '支持物流', NOT_SUPPORT: '不支持物流' },
  CUSTOMER_TYPE: { ENTERPRISE: '企业', PERSONAL: '个人' },
  DECISION_MAKER_AGE: { UNDER_30: '30岁以下', FROM_30: '30-40岁', FROM_40: '40-50岁', FROM_50: '50岁以上' },
  DEVICE_TYPE: { EXCAVATOR: '挖掘机', CRANE: '起重机', ROLLER: '压路机', LIFT: '高空作业平台' },
  REGISTERED_CAPITAL: {
    UNDER_100: '100万以下',
    FROM_100: '100-1000万',
    FROM_1000: '1000-5000万',
    FROM_5000: '5000万以上',
  },
  BUSINESS_STATUS: textsOf(businessStatusOptions.customer),
  SUBLET_BUSINESS_STATUS: textsOf(businessStatusOptions.sublet),
  CONTRACT_STATUS: textsOf(contractStatusOptions),
  CONTRACT_KIND: textsOf(Object.values(SIGN_TYPE)),
  CUSTOMER_CONTRACT_STATUS: { ...textsOf(Object.values(SIGN_STATUS)), CANCELLED: '已取消' },
  CLUE_STATUS: {
    PENDING: '待处理',
    FOLLOWING_UP: '跟进中',
    CONVERTED: '交易进行中',
    COMPLETION: '交易完成',
    DEFEAT: '战败',
    INVALID: '无效线索',
    EXPIRED: '已过期',
  },
  BUSINESS_TYPE: { ORDINARY: '普通商机', ADD_MACHINE: '加机商机' },
  ORDER_SIGNING: {
    WAIT_START_SIGN: '待发起签约',
    WAIT_SIGN: '待签约',
    APPROVE_IN: '审批中',
    APPROVE_NO_PASS: '审批不通过',
    COMPLETED_SIGN: '已签约',
    CANCEL: '已取消',
    END: '已结束',
  },
  ORDER_STATUS: { WAIT_SIGN: '待签约', SIGNED: '已签约', CANCELLED: '已取消' },
  BILLING_STATUS: { PRE_BILL: '预出账', BILLED: '已出账', CONFIRMED: '待支付', PAY_SUCCESS: '已支付' },
};

/** The dictionaries of the service that all of our systems share. */
export const sharedDictionaries: Dictionaries = {
  VISIT_CUSTOMER_OBJECTIVE: {
    FIRST: '初次拜访',
    DEMAND: '了解需求',
    SIGN: '洽谈签约',
    SERVICE: '客情维护',
    BILL: '催收账款',
    OTHER: '其他',
  },
  VISIT_TENANT_OBJECTIVE: { FIRST: '初次拜访', DEVICE: '核实设备', SIGN: '洽谈签约', SERVICE: '商户维护' },
  VISIT_PROJECT_OBJECTIVE: { PROGRESS: '了解进度', DEMAND: '了解需求', SITE: '现场勘查', OTHER: '其他' },
  VISIT_MODE: { VISIT: '上门拜访', PHONE: '电话拜访', WECHAT: '微信拜访', OTHER: '其他' },
  CUSTOMER_APPROVE_STATUS: { WAIT_APPROVE: '待审核', APPROVED: '已通过', REJECTED: '已驳回' },
  // The codes are numbers of days. Contracts contain them as such.
  BUSINESS_PAYMENT_TERM_AFTER_SIGHT: { 15: '15天', 30: '30天', 60: '60天', 90: '90天' },
  WORK_ORDER_STATUS_CUSTOMER: {
    WAIT_CHECK: '待审核',
    WAIT_CONFIRM: '待确认',
    CONFIRMED: '已确认',
    REJECT: '已驳回',
  },
  WORK_ORDER_STATUS_TENANT: {
    WAIT_CHECK: '待审核',
    WAIT_CONFIRM: '待确认',
    CONFIRMED: '已确认',
    REJECT: '已驳回',
  },
  ENTER_REFUSE_TYPE: {
    WRONG_MODEL: '设备型号不符',
    BROKEN: '设备故障',
    NO_PAPERS: '证件不全',
    OTHER: '其他',
  },
  PROJECT_CONSTRUCTION_STAGE: {
    PREPARE: '施工准备',
    FOUNDATION: '地基基础',
    MAIN: '主体施工',
    FINISH: '装饰收尾',
  },
  CUSTOMER_ROLE: { GENERAL: '总包方', SUBCONTRACT: '分包方', OWNER: '建设方', LABOUR: '劳务方' },
  BUSINESS_SUB_DEFEAT_CAUSE_TYPE: {
    PRICE: '价格未谈拢',
    DEVICE: '设备无法调拨',
    CUSTOMER: '客户取消',
    OTHER: '其他',
  },
  BILL_STATUS: {
    PRE_BILL: '预出账',
    BILLED: '已出账',
    APPROVING_SIGN_OFFLINE: '线下签章审批中',
    APPROVE_REJECT_SIGN_OFFLINE: '线下签章审批不通过',
    PAY_WAITING: '待支付',
    PAY_SUCCESS: '已支付',
    PAY_PART_SUCCESS: '部分支付',
    SETTLE_WAITING: '待结算',
    SETTLE_ABLE: '可结算',
    SETTLE_IN_THE: '结算中',
    SETTLE_COMPLETED: '结算完成',
    SETTLE_FAILED: '结算失败',
  },
};

/** The entries of a dictionary as its endpoint sends them. */
export function dictionary(dictionaries: Dictionaries, type: string) {
  const entries = dictionaries[type] ?? refuse(`字典不存在：${type}`);
  return Object.entries(entries).map(([code, name]) => ({ code, name }));
}

/** The text of a code, for the `…Desc` fields of records: `dictText('CUSTOMER_LEVEL', 'A')`. */
export const dictText = (type: string, code: string | undefined): string =>
  (businessDictionaries[type] ?? sharedDictionaries[type])?.[code ?? ''] ?? '';

/** Refuses a code that its dictionary doesn't have. */
export function requireEntry(type: string, code: string, label: string): void {
  if (!dictText(type, code)) refuse(`${label}不正确，请重新选择`);
}
