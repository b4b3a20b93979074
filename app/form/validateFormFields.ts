import type { FieldBase, FieldRule, FormValues, ValidationOptions } from './fields';

type Check = [fails: (value: unknown, rule: FieldRule) => boolean, message: (rule: FieldRule) => string];

const unlike = (pattern: RegExp) => (value: unknown) => !pattern.test(String(value));

const REGION_15 = '[1-9]\\d{7}';
const REGION_18 = '[1-9]\\d{5}[1-9]\\d{3}';
const MONTH_AND_DAY = '(0\\d|1[0-2])([0-2]\\d|3[01])';
const ID_CARD = new RegExp(
  `^(${REGION_15}${MONTH_AND_DAY}\\d{3}|${REGION_18}${MONTH_AND_DAY}(\\d{4}|\\d{3}[Xx]))$`,
);

const types: Record<NonNullable<FieldRule['type']>, [fails: (value: unknown) => boolean, message: string]> = {
  number: [value => Number.isNaN(Number(value)), '输入有误'],
  integer: [unlike(/^(-?[1-9]\d*|0)$/), '请输入整数'],
  digit: [unlike(/^\d*$/), '请输入数字'],
  phone: [unlike(/^1[3456789]\d{9}$/), '请输入正确的手机号'],
  front_phone: [unlike(/^\d*$/), '请输入正确的前台号码'],
  unifiedSocialCreditCode: [unlike(/^[A-Z0-9]{18}$/), '请输入正确的社会信用代码'],
  idCard: [unlike(ID_CARD), '请输入正确的身份证'],
};

/** The checks of one rule, in this order. */
const checks: Check[] = [
  [(value, { type }) => !!type && types[type][0](value), ({ type }) => (type ? types[type][1] : '')],
  [
    (value, { precision }) =>
      precision !== undefined && (String(value).split('.')[1]?.length ?? 0) > precision,
    ({ precision }) => `最多保留${precision}位小数`,
  ],
  [(value, { min }) => min !== undefined && Number(value) < min, ({ min }) => `最小值为${min}`],
  [(value, { max }) => max !== undefined && Number(value) > max, ({ max }) => `最大值为${max}`],
  // search() always starts at the beginning, even if the pattern has the flag `g`.
  [(value, { pattern }) => !!pattern && String(value).search(pattern) < 0, () => '输入格式不正确！'],
];

/** True for missing values, and for empty texts, lists and objects. 0 and false are values. */
export function isEmptyValue(value: unknown): boolean {
  if (value === undefined || value === null || value === '') return true;
  if (Array.isArray(value)) return value.length === 0;
  return typeof value === 'object' && JSON.stringify(value) === '{}';
}

/** Rejects if the field must not have this value, with an error whose message can be shown to the user. */
export async function checkField(
  config: FieldBase,
  value: unknown,
  values: FormValues,
  options: ValidationOptions = {},
): Promise<void> {
  const { requiredValidate = true, requiredTips } = options;
  const { title = '', required, rules = [] } = config;
  if (required && requiredValidate && isEmptyValue(value)) {
    throw new Error(config.requiredTips ?? requiredTips ?? `${title}信息未完善`);
  }
  // Rules only apply to values that were entered. 0 and false count as not entered.
  if (!value) return;
  for (const rule of rules) {
    const failed = checks.find(([fails]) => fails(value, rule));
    if (failed) throw new Error(rule.message ?? title + failed[1](rule));
    await rule.validator?.(value, config, values, options);
  }
}

/** Validates values against their declarations, in the order of the keys. Stops at the first error. */
export async function validateFormFields(
  keys: readonly string[] = [],
  fields: Record<string, FieldBase> = {},
  values: FormValues = {},
  options: ValidationOptions = {},
): Promise<void> {
  for (const field of keys.length > 0 ? keys : Object.keys(fields)) {
    const config = fields[field];
    if (config && !config.hidden) await checkField(config, values[field], values, options);
  }
}
