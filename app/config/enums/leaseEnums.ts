import { codeTable, enumTable } from './enumTable';

/** Decides which terms the card of a device shows. */
export const DEVICE_CARD_TYPE = codeTable(['DRY_MONTH', 'WET_MONTH', 'WET_MONTH_BASE', 'WET_MONTH_BASE_EXT']);

/** The kinds of lines in the valuation terms. */
export const VALUATION_ITEM_TEXT = codeTable([
  'ENTRY',
  'EXIT',
  'FOOD_BED',
  'MONTH',
  'OTHER',
  'DEVICE_DRY',
  'DEVICE_WET_BASE',
  'DEVICE_WET_BASE_EXT',
  'DEVICE_WET_MONTH',
  'DEVICE_WET_TEAM',
  'DEVICE_MONTH_SMLJ',
]);

/** Who bears a cost: the lessor or the lessee. */
export const UNDERTAKE_OBJECT = codeTable(['PARTY_A', 'PARTY_B']);

export const SIGN_METHOD = codeTable(['OFFLINE_SIGN', 'ONLINE_SIGN']);

export const ORDER_TYPE = codeTable(['ORDINARY', 'TRANSFER_ENTERPRISE']);

/** @public */
export const ORDER_STATUS = codeTable([
  'WAIT_START_SIGN',
  'WAIT_SIGN',
  'APPROVE_IN',
  'APPROVE_NO_PASS',
  'COMPLETED_SIGN',
  'CANCEL',
]);

/** The transfer of an order from a private customer to an enterprise. TRANSFERED is the server's spelling. */
export const ORDER_TRANSFER_STATUS = codeTable(['NEED_TRANSFER', 'TRANSFER_WAIT_SIGN', 'TRANSFERED']);

export const COOPERATION_MODE = codeTable(['SUBLET_MODE', 'INTERMEDIATE_MODE', 'JOINT_VENTURE_MODE']);

export const VALUATION_WAY = enumTable({
  MONTH: '按月',
  MACHINE_TEAM: '台班',
  DAY: '按日',
  HOUR: '按小时',
  CUBIC: '方',
  WADE: '趟',
  TON: '吨',
  OTHER: '其他',
});

export const LEASING_MODEL = enumTable({ DRY_LEASE: '干租', WET_LEASE: '湿租' });

export const INCLUDED_TAX = enumTable({
  YES: { label: '含税', value: 'TAX_INCLUSIVE' },
  NO: { label: '不含税', value: 'NOT_TAX_INCLUSIVE' },
});

/** @public */
export const TAX_RATE = enumTable({
  RATE0: { label: '0%', value: 0 },
  RATE1: { label: '1%', value: 1 },
  RATE3: { label: '3%', value: 3 },
  RATE6: { label: '6%', value: 6 },
  RATE9: { label: '9%', value: 9 },
  RATE13: { label: '13%', value: 13 },
});

/** Board and lodging of machine operators. The codes of BED and FOOD are swapped, as on the server: compare codes. */
export const FOOD_BED_TYPE = enumTable({
  CONTAIN_ALL: '包食宿',
  BED: { label: '包住宿，不包伙食', value: 'FOOD' },
  FOOD: { label: '包伙食，不包住宿', value: 'BED' },
  NOT_CONTAIN: '不包食宿',
});

export const PAYMENT_TYPE = enumTable({
  FULL_PREPAY: '全额预付',
  TURN_UP_BEFORE_PAY: '设备到场前付款',
  DAILY_PAY: '每日现结',
  PAY_IN_END: '用车完结',
  REPAY_ON_TIME: '按期付款',
  OTHER_PAY_DESCRIPTION: '其他付款方式',
  PART_PAYMENT: '部分预付',
});

export const INVOICE_TYPE = enumTable({
  NO_INVOICING: '不开票',
  ORDINARY_INVOICE: '增值税普票',
  SPECIAL_INVOICE: '增值税专票',
});

export const INVOICE_NODE = enumTable({
  FIRST_PAY_LAST_INVOICE: '先付款后开票',
  FIRST_INVOICE_LAST_PAY: '先开票后付款',
});

export const CONSTRUCTION_CONTENT_TYPE = enumTable({
  EARTHWORK: '土方',
  PILE_FOUNDATION: '桩基',
  SUBJECT: '主体',
  STEEL_STRUCTURE: '钢构',
  FIRE_CONTROL: '消防',
  INSTALL: '安装',
  DECORATE: '装饰',
  CURTAIN: '幕墙',
  OTHER: '其他',
});

export const TAXPAYER_TYPE = enumTable({
  SMALL_SCALE_TAXPAYER: '小规模纳税人',
  GENERAL_TAXPAYER: '一般纳税人',
});

/** The status of a timesheet. @public */
export const DESK_SCHEDULE_STATUS = enumTable({
  WAIT_UPLOAD: '未上传',
  WAIT_CONFIRM: '待确认',
  CONFIRMED: '已确认',
  REJECT: '已驳回',
  REST: '休息',
});

export const DELIVERY_METHOD = enumTable({ LESSOR: '出租方负责运送', LESSEE: '承租方上门接收托运' });

export const DEVICE_NO_TYPE = enumTable({ UNIQUE_NO: '设备唯一编号', CAR_NO: '车牌号', OTHER: '其他' });

/** @public */
export const RISK_LEVEL = enumTable({
  LOW: { label: '低风险', color: 'blue' },
  MEDIUM: { label: '中风险', color: 'orange' },
  HIGH: { label: '高风险', color: 'red' },
  NONE: { label: '缺风险评级', color: 'gray' },
});
