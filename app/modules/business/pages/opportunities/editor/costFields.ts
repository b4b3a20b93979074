import type { FieldRule, FormValues } from '@/form/fields';
import type { FieldsOf } from '@/form/fieldTypes';
import { checkField } from '@/form/validateFormFields';
import { AddCosts } from './AddCosts';
import type { CostRow } from './CostRow';
import type { OpportunityValues } from './OpportunityValues';
import { updateTotal } from './updateTotal';

const BEARERS = [
  { label: '客户', value: 'PARTY_B' },
  { label: '平台', value: 'PARTY_A' },
];

/** One that is no longer in the catalog may come without its status. */
const hasAmount = ({ priceStatus, money }: CostRow) =>
  priceStatus ? priceStatus !== 'UNNEEDED' : Number(money) !== -1;

const amountRules: FieldRule[] = [
  { type: 'number', message: '费用金额输入有误' },
  { precision: 2, message: '费用金额最多保留2位小数' },
  { max: 99999999.99, message: '费用金额最大值为99999999.99' },
  { min: 0, message: '金额最小值为0' },
];

const costFieldsOf = ({ costName, undertakeObject, ...cost }: CostRow): FieldsOf<CostRow> => ({
  undertakeObject: {
    section: costName,
    title: '承担对象',
    valueType: 'radio',
    options: BEARERS,
    requiredContent: '*',
    // The amount of what the operator bears is out of sight, and counts all the same: with the customer chosen it can be
    // mended. -1 stands for none, also where the catalog has come to ask for one.
    rules:
      undertakeObject === 'PARTY_A' && hasAmount(cost) && Number(cost.money) !== -1
        ? [{ validator: () => checkField({ rules: amountRules }, cost.money, {}) }]
        : [],
    // A stored cost names its bearer twice.
    sets: (bearer, { undertakeObjectCode }) =>
      undertakeObjectCode ? { undertakeObjectCode: bearer } : undefined,
  },
  money: {
    title: '金额',
    unit: '元',
    keyboardType: 'numeric',
    maxLength: 20,
    placeholder: '请输入金额',
    required: undertakeObject === 'PARTY_B',
    requiredContent: '*',
    requiredTips: '费用金额信息未完善',
    rules: amountRules,
    hidden: undertakeObject === 'PARTY_A' || !hasAmount(cost),
  },
});

/** Who bears which cost of the lease. */
export const costFields: FieldsOf<OpportunityValues & { addCosts: never }> = {
  costs: {
    valueType: 'rows',
    fields: (row: FormValues) => costFieldsOf(row),
    // Those of the catalog stay.
    removable: ({ costId, businessId }) => !costId && !businessId,
    sets: updateTotal,
  },
  addCosts: { valueType: 'own', content: AddCosts },
};
