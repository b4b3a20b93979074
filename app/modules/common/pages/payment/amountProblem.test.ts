import { amountProblem } from './amountProblem';

const RANGE = '金额范围为0.01元-100000元';

test.each([
  ['', undefined, '请设置金额'],
  ['1e3', undefined, '输入数字'],
  ['-5', undefined, '输入数字'],
  ['1.234', undefined, '最多两位小数'],
  ['012', undefined, '最多两位小数'],
  ['0', undefined, RANGE],
  ['0.00', undefined, RANGE],
  ['0.01', undefined, undefined],
  ['100000', undefined, undefined],
  ['100000.01', undefined, RANGE],
  ['600', 500, '最大输入金额为500'],
  ['500', '500', undefined],
  ['600', null, undefined],
])('an amount of %p, where at most %p is allowed: %p', (typed, highest, problem) => {
  expect(amountProblem(typed, highest)).toBe(problem);
});
