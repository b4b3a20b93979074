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

/** A cost that is no longer in the catalog may lack its `priceStatus`. */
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
    // While we bear the cost, its amount is hidden but still sent, so it is checked here. To correct it, the user can
    // choose the customer. -1 means no amount, even if the catalog requires one by now.
    rules:
      undertakeObject === 'PARTY_A' && hasAmount(cost) && Number(cost.money) !== -1
        ? [{ validator: () => checkField({ rules: amountRules }, cost.money, {}) }]
        : [],
    // A stored cost has its bearer in two fields.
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

/** The fields for the costs of a lease, and who bears each of them. */
export const costFields: FieldsOf<OpportunityValues & { addCosts: never }> = {
  costs: {
    valueType: 'rows',
    fields: (row: FormValues) => costFieldsOf(row),
    // Costs from the catalog can't be deleted.
    removable: ({ costId, businessId }) => !costId && !businessId,
    sets: updateTotal,
  },
  addCosts: { valueType: 'custom', content: AddCosts },
};
