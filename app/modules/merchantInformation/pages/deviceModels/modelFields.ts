import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { DeviceModelParam, FreightTier, LeasePrice } from './DeviceModel';
import { StockTable } from './StockTable';
import { MOST_TIERS, tierName } from './tierName';

/** What the form of a device model holds. */
export interface ModelValues extends FormValues {
  categorys?: string[];
  /** Machines of the category can come with an operator. */
  needMaster?: boolean;
  params?: DeviceModelParam[];
  leaseMode?: string;
  provideFreight?: boolean;
}

const LEASE_MODES = [
  { label: '仅干租', value: 'DRY_LEASE' },
  { label: '仅湿租', value: 'WET_LEASE' },
  { label: '干租、湿租均可', value: 'ALL' },
];

export const isLet = (leaseMode: string | undefined, as: string) => leaseMode === 'ALL' || leaseMode === as;

const price = (title: string, unit: string, placeholder: string) =>
  ({
    title,
    unit,
    placeholder,
    maxLength: 9,
    rules: [{ type: 'number', min: 0.01, max: 999999.99, precision: 2 }],
  }) satisfies Fields[string];

const monthCost = price('商户供货价-包月', '元/月', '填写包月租赁单价');

/** Parameters follow the category; each has to be told. */
const paramField = ({ paramName, unit }: FormValues) => ({
  paramVal: {
    title: paramName as string,
    unit: unit as string | undefined,
    required: true,
    maxLength: 11,
    rules: [{ type: 'number', min: 0, precision: 2 }],
  } satisfies Fields[string],
});

const tierFields = (_: FormValues, number: number) =>
  ({
    dayNum: {
      section: tierName(number),
      title: '运费减免政策天数',
      placeholder: '租赁满',
      unit: '天',
      required: true,
      rules: [{ type: 'integer', min: 1, max: 100000 }],
    },
    reduction: {
      title: '运费减免政策减免比例',
      placeholder: '减免',
      unit: '%',
      required: true,
      rules: [
        { type: 'number', precision: 2 },
        { min: 0.01, max: 100 },
      ],
    },
  }) satisfies Fields;

/** Each tier asks for more days than the one before, and gives more. */
export function checkTiers(tiers: unknown): void {
  const requireRise = (key: keyof FreightTier, message: string) => {
    const values = (tiers as FreightTier[]).map(tier => tier[key]).map(Number);
    if (values.some((value, index) => index > 0 && value <= values[index - 1]!)) throw new Error(message);
  };
  requireRise('dayNum', '高档位的运费减免政策天数应大于低档位的减免政策天数');
  requireRise('reduction', '高档位的运费减免政策减免比例应大于低档位的运费减免政策减免比例');
}

/** What is asked about a kind of machine: what it is, where it stands, and at what price it is let. */
export function modelFields({ needMaster = true, leaseMode, provideFreight, params }: ModelValues) {
  return {
    categorys: {
      section: '设备型号信息',
      title: '设备品类',
      valueType: 'picker',
      type: 'multi',
      required: true,
      load: api.devices.deviceTree,
      itemKey: 'name',
      itemValue: 'id',
      childrenKey: 'subNode',
      sets: chosen => {
        const { needMaster: comesWithTeam = true } = (chosen ?? {}) as ModelValues;
        return { needMaster: comesWithTeam, leaseMode: comesWithTeam ? 'ALL' : 'DRY_LEASE', params: [] };
      },
    },
    params: { valueType: 'rows', fields: paramField, hidden: !params?.length },
    counts: {
      title: '设备台量',
      valueType: 'own',
      content: StockTable,
      required: true,
      requiredTips: '请选择仓库',
    },
    leaseMode: {
      section: '报价信息',
      title: '租赁模式',
      valueType: 'picker',
      required: true,
      requiredTips: '请选择租赁模式',
      options: needMaster ? LEASE_MODES : LEASE_MODES.slice(0, 1),
      defaultValue: 'ALL',
    },
    dryMonth: {
      ...monthCost,
      section: '干租（请填写含税报价）',
      hidden: !isLet(leaseMode, 'DRY_LEASE'),
    },
    dryDay: {
      ...price('商户供货价-按日', '元/日', '填写按日租赁单价'),
      hidden: !isLet(leaseMode, 'DRY_LEASE'),
    },
    wetMonth: {
      ...monthCost,
      section: '湿租（请填写含税报价）',
      hidden: !isLet(leaseMode, 'WET_LEASE'),
    },
    wetMoment: {
      ...price('商户供货价-按台班', '元/台班', '填写台班租赁单价'),
      hidden: !isLet(leaseMode, 'WET_LEASE'),
    },
    quoteText: {
      title: '报价说明',
      valueType: 'textArea',
      numberOfLines: 3,
      placeholder: '可对报价包含的费用范围、提供的配套辅件、服务项目等内容进行说明，200字以内',
    },
    provideFreight: {
      section: '运费',
      title: '物流运输',
      valueType: 'radio',
      required: true,
      options: [
        { label: '提供', value: true },
        { label: '不提供', value: false },
      ],
      defaultValue: true,
      sets: () => ({ freightPrice: null, reductions: [] }),
    },
    freightPrice: {
      title: '运费单价',
      unit: '元/公里',
      maxLength: 7,
      rules: [{ type: 'number', min: 0.01, max: 10000, precision: 2 }],
      hidden: !provideFreight,
    },
    reductionMsg: { title: '运费政策备注', maxLength: 200 },
    reductions: {
      title: '运费减免政策',
      valueType: 'rows',
      add: '添加减免政策',
      max: MOST_TIERS,
      fields: tierFields,
      rules: [{ validator: checkTiers }],
      hidden: !provideFreight,
    },
  } satisfies Fields;
}

/** The prices of a model as the form shows them. */
export const filledPrices = (prices: readonly LeasePrice[] = []) => {
  const dry = prices.find(({ leaseMode }) => leaseMode === 'DRY_LEASE');
  const wet = prices.find(({ leaseMode }) => leaseMode !== 'DRY_LEASE');
  return {
    dryMonth: dry?.monthCost,
    dryDay: dry?.dayCost,
    wetMonth: wet?.monthCost,
    wetMoment: wet?.momentCost,
  };
};
