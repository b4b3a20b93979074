import { api } from '@/api/api';
import type { FormValues, LookUp } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { DeviceModelForm } from './DeviceModel';
import { checkTiers, MAX_TIERS, tierFields } from './freightTiers';
import { priceFields, type Prices } from './priceFields';
import { StockTable } from './StockTable';

declare module '@/api/Calls' {
  interface Calls {
    'devices.deviceModel': (query: { categoryId: string }) => CategoryParam[];
  }
}

/** The values of a device model's form. */
export interface ModelValues
  extends FormValues, Prices, Partial<Omit<DeviceModelForm, 'prices' | 'categorys'>> {
  categorys?: ChosenCategory | null;
  /** Machines of the category can come with an operator. */
  needMaster?: boolean;
}

/** A category chosen in the tree, or the one of a stored model. */
interface ChosenCategory {
  /** The ids chosen on each level of the tree. */
  value?: string[];
  /** The category's full path, as the server lists it; missing for a stored model. */
  ids?: string[];
}

export const categoryPath = (chosen?: ChosenCategory | null) =>
  chosen?.ids?.length ? chosen.ids : chosen?.value;

const categoryIdOf = (chosen?: ChosenCategory | null) => categoryPath(chosen)?.at(-1);

const LEASE_MODES = [
  { label: '仅干租', value: 'DRY_LEASE' },
  { label: '仅湿租', value: 'WET_LEASE' },
  { label: '干租、湿租均可', value: 'ALL' },
];

interface CategoryParam {
  id: string;
  name: string;
  unit?: string;
  unitId?: string;
}

/** The category decides which parameters a model has. */
const paramsOfCategory: LookUp = {
  fields: ['params'],
  load: async (chosen: ChosenCategory | null) => {
    const categoryId = categoryIdOf(chosen);
    if (!categoryId) return { params: [] };
    const params = await api.devices.deviceModel({ categoryId });
    return {
      params: params.map(({ id, name, unit, unitId }) => ({ paramId: id, paramName: name, unit, unitId })),
    };
  },
  fallback: () => ({ params: [] }),
  warnBeforeFallback: true,
};

const paramField = ({ paramName, unit }: FormValues) => ({
  paramVal: {
    title: paramName as string,
    unit: unit as string | undefined,
    required: true,
    maxLength: 11,
    rules: [{ type: 'number', min: 0, precision: 2 }],
  } satisfies Fields[string],
});

/** The form fields of a device model: category, stock per warehouse, prices and freight. */
export function modelFields({
  categorys,
  needMaster = true,
  leaseMode,
  provideFreight,
  params,
}: ModelValues) {
  return {
    categorys: {
      section: '设备型号信息',
      title: '设备品类',
      valueType: 'picker',
      type: 'multi',
      required: true,
      load: api.devices.deviceTree,
      itemKey: 'name',
      itemValue: 'ids',
      childrenKey: 'subNode',
      returnType: 'object',
      sets: (chosen: ChosenCategory | null) => {
        if (categoryIdOf(chosen) === categoryIdOf(categorys)) return undefined;
        const needMaster = !chosen || !!(chosen as ModelValues).needMaster;
        return { needMaster, leaseMode: needMaster ? 'ALL' : 'DRY_LEASE' };
      },
      looksUp: paramsOfCategory,
      // If the parameters failed to load, choosing the same category again retries.
      repeats: !params?.length,
    },
    params: { nameInMessages: '型号参数', valueType: 'rows', fields: paramField, hidden: !params?.length },
    counts: {
      title: '设备台量',
      valueType: 'custom',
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
    ...priceFields(leaseMode),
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
      none: '暂无数据',
      max: MAX_TIERS,
      fields: tierFields,
      rules: [{ validator: checkTiers }],
      hidden: !provideFreight,
    },
  } satisfies Fields;
}
