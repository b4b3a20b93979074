import { labelOf } from '@/config/enums/enumTable';
import { LEASING_MODEL, VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { FieldRule } from '@/form/fields';
import type { FieldConfig, Fields } from '@/form/fieldTypes';
import { TipBar } from '@/kit/display/TipBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';

/** A device of an order, with its prices. */
export interface OrderDeviceDemand {
  /** The path of category ids from the top down, or just the id of the category. */
  deviceCategoryId?: string | string[];
  deviceCategoryName?: string;
  brandId?: string;
  brandName?: string;
  model?: string;
  deviceParameters?: {
    deviceParamId: string;
    deviceParamName: string;
    deviceParamValue?: number | string;
    unitId?: string;
    unitName?: string;
  }[];
  num?: number | string;
  /** How many of them enter the site first. */
  firstEntryNum?: number | string;
  valuationWay?: string;
  leasingModel?: string;
  unitPrice?: number | string;
  taxUnitPrice?: number | string;
  taxRate?: number;
  invoiceType?: string;
}

declare module '@/services/screens' {
  interface Screens {
    OrderDeviceAdd: {
      id?: string;
      dataSource?: OrderDeviceDemand;
      onSuccess?: (demand: OrderDeviceDemand) => void;
    };
  }
}

const WAYS: Partial<Record<string, { name: string; unit: string }>> = {
  MONTH: { name: '包月', unit: '元/月' },
  MACHINE_TEAM: { name: '台班', unit: '元/台班' },
  DAY: { name: '按日', unit: '元/日' },
  HOUR: { name: '按小时', unit: '元/小时' },
};

const INVOICES = [
  { value: 'NO_INVOICING', label: '不开票' },
  { value: 'ORDINARY_INVOICE', label: '普票' },
  { value: 'SPECIAL_INVOICE', label: '专票' },
];

/** The starting values of a new device. */
const NEW: OrderDeviceDemand = {
  num: 1,
  firstEntryNum: 1,
  valuationWay: 'MONTH',
  unitPrice: 0,
  taxUnitPrice: 0,
  taxRate: 0,
  invoiceType: 'SPECIAL_INVOICE',
};

const shown = (title: string, value: unknown, required = false): FieldConfig => ({
  title,
  valueType: 'foldText',
  defaultValue: value,
  required,
});

/** A number that can't be changed here, but has to be valid. */
const shownNumber = (
  title: string,
  value: unknown,
  unit: string | undefined,
  rule: FieldRule,
): FieldConfig => ({
  title,
  defaultValue: value,
  unit,
  editable: false,
  placeholder: '-',
  required: true,
  rules: [rule],
});

/** Only the prices and the invoice type can be changed. The device itself was agreed in the opportunity. */
function demandFields(demand: OrderDeviceDemand): Fields[] {
  const way = WAYS[demand.valuationWay ?? ''];
  const price = (title: string, maxLength?: number): FieldConfig => ({
    title,
    required: true,
    unit: way?.unit,
    maxLength,
    rules: [{ type: 'number', precision: 2, min: 0, max: 999999999.99 }],
  });
  return [
    {
      deviceCategoryName: shown('设备品类', demand.deviceCategoryName, true),
      brandName: shown('品牌', demand.brandName),
      ...(demand.brandId && { model: shown('设备型号', demand.model) }),
    },
    ...(demand.deviceParameters ?? []).map(
      ({ deviceParamId, deviceParamName, deviceParamValue, unitName }) => ({
        [deviceParamId]: shownNumber(deviceParamName, deviceParamValue, unitName, {
          type: 'number',
          precision: 3,
          min: 0,
        }),
      }),
    ),
    {
      num: {
        ...shownNumber('租赁台量', demand.num, '台', { type: 'integer', min: 1, max: 99999999999 }),
        section: '租赁方式与价格',
      },
      valuationWay: shown('计价方式', way?.name ?? labelOf(VALUATION_WAY, demand.valuationWay), true),
      leasingModel: shown('租赁方式', labelOf(LEASING_MODEL, demand.leasingModel), true),
      unitPrice: price('不含税单价', 11),
      invoiceType: { title: '开票类型', valueType: 'picker', options: INVOICES, required: true },
      taxUnitPrice: price('含税单价'),
    },
  ];
}

/** The form for the prices of an order's device. `onSuccess` gets the changed device. */
export function OrderDeviceAdd() {
  const { id, dataSource, onSuccess } = useParams<'OrderDeviceAdd'>();
  const demand = dataSource ?? NEW;
  const { unitPrice, taxUnitPrice, invoiceType } = demand;
  return (
    <FormScreen<Fields, object, void>
      title={`${dataSource ? '修改' : '添加'}设备需求`}
      header={!id && <TipBar text="如需修改设备信息，请返回商机修改" />}
      load={() => Promise.resolve({ unitPrice, taxUnitPrice, invoiceType })}
      fields={demandFields(demand)}
      request={values => {
        const { num = 0, firstEntryNum = 0, deviceCategoryId } = demand;
        if (Number(firstEntryNum) > Number(num)) throw new Error('首次进场台量不能超过租赁台量');
        return {
          ...demand,
          deviceCategoryId: [deviceCategoryId].flat().at(-1),
          unitPrice: values.unitPrice,
          taxUnitPrice: values.taxUnitPrice,
          invoiceType: values.invoiceType,
        };
      }}
      save={changed => Promise.resolve(onSuccess?.(changed))}
      onSaved={() => $goBack()}
    />
  );
}
