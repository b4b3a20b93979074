import { dictionary } from '@/form/choosers/dictionary';
import { type Fields, when } from '@/form/fieldTypes';
import {
  decisionMakerFields,
  invoiceKindField,
  paymentField,
} from '@/modules/component/party/form/partyFields';
import type { DictKey } from '@/stores/dictStore';

const HAS_OPERATORS = [
  { label: '有', value: true },
  { label: '无', value: false },
];

const several = (name: DictKey) => ({ ...dictionary(name), pickerType: 'multiple' }) as const;

/** The fields of the page 业务信息: the customer's lines of work and business habits. */
export const businessFields = (personal: boolean) =>
  ({
    invoice: invoiceKindField,
    businessDomains: { title: '业务领域', valueType: 'picker', ...several('buildField') },
    constructionTypes: { title: '施工类型', valueType: 'picker', ...several('constructionType') },
    deviceTypes: { title: '常用设备类型', valueType: 'picker', ...several('deviceType') },
    businessCoverage: { title: '业务覆盖范围', valueType: 'picker', ...dictionary('businessCoverage') },
    paymentMethod: paymentField,
    hasMaster: { title: '是否有机手', valueType: 'radio', options: HAS_OPERATORS, splitLine: !personal },
    ...when(!personal, decisionMakerFields),
  }) satisfies Fields;
