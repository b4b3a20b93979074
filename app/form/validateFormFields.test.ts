import type { FieldBase, FieldRule } from './fields';
import { isEmptyValue, validateFormFields } from './validateFormFields';

const messageOf = (run: Promise<void>) =>
  run.then(
    () => 'passes',
    (error: Error) => error.message,
  );

const check = (value: unknown, rule: FieldRule) =>
  messageOf(validateFormFields([], { a: { title: '甲', rules: [rule] } }, { a: value }));

test.each<[FieldRule, [unknown, string][]]>([
  [
    { type: 'number', min: 0.01, max: 100, precision: 2 },
    [
      ['abc', '甲输入有误'],
      [3.14, 'passes'],
      ['3.141', '甲最多保留2位小数'],
      ['3.1.4', '甲输入有误'],
      [101, '甲最大值为100'],
    ],
  ],
  [{ precision: 2 }, [['3.1.4', 'passes']]],
  [
    { min: 8, max: 100 },
    [
      ['1234', '甲最大值为100'],
      [7, '甲最小值为8'],
      ['abc', 'passes'],
      [0, 'passes'],
    ],
  ],
  [
    { type: 'integer' },
    [
      ['0', 'passes'],
      [-12, 'passes'],
      ['012', '甲请输入整数'],
      ['1.0', '甲请输入整数'],
      ['+3', '甲请输入整数'],
    ],
  ],
  [
    { type: 'digit' },
    [
      ['012', 'passes'],
      ['1a', '甲请输入数字'],
    ],
  ],
  [
    { type: 'phone' },
    [
      ['13800000001', 'passes'],
      ['12800000001', '甲请输入正确的手机号'],
      ['1380000000', '甲请输入正确的手机号'],
    ],
  ],
  [
    { type: 'unifiedSocialCreditCode' },
    [
      ['91310000MA1FL0AB12', 'passes'],
      ['91310000ma1fl0ab12', '甲请输入正确的社会信用代码'],
    ],
  ],
  [
    { type: 'idCard' },
    [
      ['11010119900307123X', 'passes'],
      ['11010119901332123X', '甲请输入正确的身份证'],
      ['110101900307123', 'passes'],
      ['1101011990030712AX', '甲请输入正确的身份证'],
    ],
  ],
  [
    { pattern: /^a/g, message: '须以a开头' },
    [
      ['ab', 'passes'],
      ['ab', 'passes'],
      ['ba', '须以a开头'],
    ],
  ],
])('%j', async (rule, cases) => {
  for (const [value, outcome] of cases) expect([value, await check(value, rule)]).toEqual([value, outcome]);
});

test('what counts as empty', () => {
  expect([null, undefined, '', [], {}, { a: undefined }].map(isEmptyValue)).not.toContain(false);
  expect([0, false, [null], { idCardFront: [] }].map(isEmptyValue)).not.toContain(true);
});

test('reports the first invalid field, in the order of the keys, with the most specific message', async () => {
  const asked: string[] = [];
  const fields: Record<string, FieldBase> = {
    hidden: { title: '隐藏', required: true, hidden: true },
    count: { title: '台量', required: true, rules: [{ min: 1 }] },
    name: { title: '名称', required: true },
    phone: { title: '手机', required: true, requiredTips: '请留手机' },
    code: {
      rules: [
        {
          validator: (value, _, values) => {
            asked.push(`${String(value)} ${String(values.count)}`);
            return Promise.reject(new Error('已被占用'));
          },
        },
      ],
    },
  };
  const values = { count: 0, code: 'x' };
  const run = (keys: string[], options = {}) => messageOf(validateFormFields(keys, fields, values, options));

  expect(await run([])).toBe('名称信息未完善');
  expect(await run([], { requiredTips: '请填写' })).toBe('请填写');
  expect(await run(['phone', 'name'], { requiredTips: '请填写' })).toBe('请留手机');
  expect(await run(['hidden', 'unknown', 'count'])).toBe('passes');
  expect(asked).toEqual([]);
  expect(await run([], { requiredValidate: false })).toBe('已被占用');
  expect(asked).toEqual(['x 0']);
});
