import { type AmountRules, amountTip, amountError } from './amount';

const title = '台量';

test.each<[number | string, AmountRules, string | undefined]>([
  [0, { min: 1, max: 10000, unit: '台' }, '台量应为1~10000台'],
  [150, { max: 100, unit: '台' }, '台量应小于100台'],
  [0, { min: 1 }, '台量应大于1'],
  ['5', { min: 1, max: 10 }, undefined],
  [0, { max: 0, maxTipText: '该类型设备已全部进场' }, '该类型设备已全部进场'],
])('the message for %j with the rules %j', (value, rules, message) => {
  expect(amountError(value, { title, ...rules })).toBe(message);
});

test('the tip names only the limits that are set', () => {
  const limits: AmountRules[] = [{ min: 1, max: 9, unit: '台' }, { min: 1 }, { min: 0, max: 9 }, { min: 0 }];
  expect(limits.map(amountTip)).toEqual(['(1~9台)', '(大于1)', '(小于9)', '']);
});
