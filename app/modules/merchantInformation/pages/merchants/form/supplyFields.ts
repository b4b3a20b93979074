import { type FieldConfig, type Fields, when } from '@/form/fieldTypes';
import {
  decisionMakerFields,
  invoiceKindField,
  paymentField,
} from '@/modules/component/party/form/partyFields';
import { SPECIAL_ORDERS } from '../specialOrders';

const count = (title: string, max: number) =>
  ({
    title,
    keyboardType: 'number-pad',
    rules: [{ type: 'integer' }, { min: 0 }, { max }],
  }) satisfies FieldConfig;

const COVERAGES = [
  { label: '全国', value: 'NATIONAL' },
  { label: '大区级', value: 'REGIONAL' },
  { label: '省级', value: 'PROVINCIAL' },
  { label: '市级', value: 'MUNICIPAL' },
];

const LOGISTICS = [
  { label: '支持物流', value: 'SUPPORT' },
  { label: '不支持物流', value: 'NOT_SUPPORT' },
];

/** The fields of the page 业务信息: what the merchant can supply, and its business habits. */
export const supplyFields = (personal: boolean) =>
  ({
    deviceInventory: { ...count('设备保有量', 10000), defaultValue: '0' },
    vacancyRates: {
      title: '闲置率',
      unit: '%',
      keyboardType: 'numeric',
      rules: [{ type: 'number' }, { min: 0 }, { max: 100 }, { precision: 2 }],
      defaultValue: '0',
    },
    deviceOperatorNum: { ...count('在职机手数量', 10000), defaultValue: '0' },
    specialServicePersonnel: { ...count('专岗服务人数', 10000), defaultValue: '0' },
    supplyCoverage: { title: '供给覆盖范围', valueType: 'picker', options: COVERAGES },
    logisticsCapability: {
      title: '物流能力',
      valueType: 'radio',
      options: LOGISTICS,
      defaultValue: 'SUPPORT',
    },
    specialSkill: { title: '特殊单能力', valueType: 'picker', options: SPECIAL_ORDERS },
    logisticsCoverageRadius: { ...count('物流覆盖半径', 100000), unit: 'km' },
    serviceCoverageRadius: { ...count('服务覆盖半径', 100000), unit: 'km' },
    paymentMethods: paymentField,
    invoice: { ...invoiceKindField, splitLine: !personal },
    ...when(!personal, {
      ...decisionMakerFields,
      // Merchants may have a landline, so the rule for mobile numbers doesn't apply here.
      decisionMakerTel: { ...decisionMakerFields.decisionMakerTel, rules: [] },
    }),
  }) satisfies Fields;
