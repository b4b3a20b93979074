import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { INCLUDED_TAX, LEASING_MODEL, VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { FieldRule } from '@/form/fields';
import type { FieldsOf } from '@/form/fieldTypes';
import type { DeviceDemand } from './DeviceDemand';
import { keepsMonthlyTerms } from './monthlyTerms';

/*
 * The fields of a leased device. Those that don't apply to every lease are hidden here. deviceForm.ts shows them where
 * they apply, and only then are they checked.
 */

const MAX_NUMBER = 99999999999;
const NEEDED = '请输入（创建必需）';

const number = (min: number, max: number, precision: number): FieldRule[] => [
  { type: 'number', min, max, precision },
];
const amount = number(0, 100000000, 2);
const price = number(0, 999999999.99, 2);

/** For minimum times and amounts of work, which may be 0. */
const notNegative: FieldRule[] = [{ type: 'number', min: 0 }];
const positive: FieldRule = {
  type: 'number',
  validator: (amount, { title }) => {
    if (Number(amount) <= 0) throw new Error(`${title}应大于0`);
  },
};

const requiredWhenShown = { required: true, hidden: true } as const;
const numeric = { keyboardType: 'numeric', maxLength: 11 } as const;
const priceField = (title: string, unit: string) =>
  ({
    ...requiredWhenShown,
    title,
    unit,
    keyboardType: 'numeric',
    rules: price,
    placeholder: NEEDED,
  }) as const;
const stepper = {
  valueType: 'number',
  required: true,
  min: 1,
  max: MAX_NUMBER,
  rules: [{ type: 'integer', min: 1, max: MAX_NUMBER }],
} as const;

export const categoryFields = {
  deviceCategory: {
    title: '设备品类',
    valueType: 'picker',
    required: true,
    type: 'multi',
    returnType: 'object',
    itemKey: 'name',
    itemValue: 'ids',
    childrenKey: 'subNode',
    load: api.merchantCenter.device.enableTree,
    placeholder: '请选择（创建必需）',
  },
  brand: {
    title: '品牌',
    valueType: 'picker',
    returnType: 'object',
    itemKey: 'name',
    itemValue: 'id',
    load: api.merchantCenter.device.enableBrandList,
    placeholder: '选择品牌',
  },
  model: { title: '设备型号', hidden: true, maxLength: 20, placeholder: '填写型号，如SY305H' },
  deviceName: { title: '设备名称', editable: false, placeholder: '-', splitLine: true },
} satisfies FieldsOf<DeviceDemand>;

export const leasingFields = {
  num: { ...stepper, title: '租赁台量', rightTitle: '台' },
  valuationWay: {
    title: '计价方式',
    valueType: 'picker',
    required: true,
    allowClear: false,
    options: Object.values(
      pick(VALUATION_WAY, ['MONTH', 'MACHINE_TEAM', 'DAY', 'HOUR', 'CUBIC', 'WADE', 'TON']),
    ),
  },
  leasingModel: {
    title: '租赁模式',
    valueType: 'radio',
    required: true,
    options: Object.values(LEASING_MODEL),
  },
  quoteTax: { title: '是否含税', valueType: 'radio', required: true, options: Object.values(INCLUDED_TAX) },
  monthPriceShow: priceField('月租单价', '元/月'),
  dayPriceShow: { ...priceField('日租单价', '元/日'), rules: [...price, keepsMonthlyTerms('dayPriceShow')] },
  hourPriceShow: priceField('单价', '元/小时'),
  machineTeamPriceShow: {
    ...priceField('台班单价', '元/台班'),
    rules: [...price, keepsMonthlyTerms('machineTeamPriceShow')],
  },
  priceShow: { ...priceField('单价', '元'), maxLength: 11 },
  unit: {
    ...requiredWhenShown,
    title: '计价单位',
    maxLength: 11,
    placeholder: NEEDED,
    footer: '“其他”计价方式需自定义计价单位，如“方”、“车”。',
  },
  taxRate: { title: '转租模式税率', valueType: 'picker', required: true, rules: price },
  entryDate: { title: '预计进场时间', valueType: 'date', required: true, placeholder: '请选择（创建必需）' },
  leasingDays: {
    ...requiredWhenShown,
    ...numeric,
    title: '预计租赁时长',
    requiredTips: '预计租赁时长不能为空',
    rules: [
      { type: 'number', message: '预计租赁时长请输入数字' },
      keepsMonthlyTerms('leasingDays'),
      positive,
    ],
    placeholder: '请输入0.5的整数倍',
  },
  workload: { ...requiredWhenShown, ...numeric, title: '预计工作量', rules: [positive] },
  minimumTime: {
    ...requiredWhenShown,
    ...numeric,
    title: '保底时长',
    rules: notNegative,
    placeholder: '请输入0.5的整数倍',
    footer: '订单周期内，一台设备进场施工的最小时长。',
  },
  minimumWorkload: {
    ...requiredWhenShown,
    ...numeric,
    title: '保底工作量',
    rules: notNegative,
    footer: '订单周期内，一台设备进场施工的最小工作量。',
  },
  minimumPrice: {
    ...numeric,
    title: '单台保底金额',
    required: true,
    unit: '元',
    rules: amount,
    footer: '订单周期内，一台设备应结算的最低费用。',
  },
  initPrice: {
    ...numeric,
    title: '单台起步价',
    required: true,
    unit: '元',
    rules: amount,
    footer: '一次进退场，一台设备应结算的最低费用。',
    splitLine: true,
  },
} satisfies FieldsOf<DeviceDemand>;

export const billingFields = {
  dryLeaseMonthWorkTime: {
    ...requiredWhenShown,
    ...numeric,
    title: '月累计工作时限',
    unit: '小时',
    rules: number(1, 720, 0),
  },
  dryLeaseOvertimeFee: {
    ...requiredWhenShown,
    ...numeric,
    title: '超时费用',
    unit: '元/台/小时',
    rules: amount,
  },
  wetLeaseDayWorkTime: {
    ...requiredWhenShown,
    ...numeric,
    title: '日累计工作时限',
    unit: '小时',
    maxLength: 2,
    rules: number(1, 24, 0),
  },
  wetLeaseMonthWorkTime: {
    ...requiredWhenShown,
    ...numeric,
    title: '月累计工作时限',
    unit: '小时',
    maxLength: 4,
    rules: number(1, 1000, 0),
  },
  wetLeaseOvertimeFee: {
    ...requiredWhenShown,
    ...numeric,
    title: '超时费用',
    unit: '元/台/小时',
    rules: amount,
  },
  // On the screen these two fields read as one sentence.
  machineTeamUnitDeviceNum: { ...stepper, hidden: true, title: '操作人员', rightTitle: '台设备' },
  machineTeamUnitOperatorNum: {
    ...stepper,
    hidden: true,
    title: ' ',
    requiredContent: '',
    leftTitle: '配备',
    rightTitle: '名操作人员',
  },
  wetLeaseNightConstructionTime: { ...requiredWhenShown, title: '夜间施工时段', valueType: 'timeRange' },
  // Optional: if it is empty, night work costs nothing extra.
  wetLeaseNightConstructionCost: {
    ...numeric,
    hidden: true,
    requiredContent: '',
    title: '夜间施工费',
    unit: '元/小时',
    rules: amount,
  },
} satisfies FieldsOf<DeviceDemand & { wetLeaseNightConstructionTime: unknown }>;
