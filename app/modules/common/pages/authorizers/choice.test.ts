import { choiceProblem, personToReplace, needsIdNumber } from './choice';

test.each([
  ['FULL_PREPAY', 'OFFLINE_SIGN', false],
  ['PAY_IN_END', 'OFFLINE_SIGN', false],
  ['FULL_PREPAY', 'ONLINE_SIGN', true],
  ['REPAY_ON_TIME', 'OFFLINE_SIGN', true],
  [undefined, undefined, true],
])('an order paid by %s and signed by %s needs identity numbers: %s', (payment, signMethod, needs) => {
  const settlementInvoiceTerms = { settlementPaymentType: payment };
  expect(needsIdNumber({ settlementInvoiceTerms, signMethod })).toBe(needs);
});

const people = (count: number) => Array.from({ length: count }, (_, id) => ({ id: String(id) }));

test.each([
  [0, 0, '暂无可选择的现场授权人，请添加现场授权人'],
  [3, 0, '请选择现场授权人'],
  [6, 6, '最多选择5名现场授权人'],
  [6, 5, undefined],
])('with %i people, of whom %i are ticked, the problem is %p', (all, ticked, problem) => {
  expect(choiceProblem(people(all), people(ticked), '现场授权人')).toBe(problem);
});

test('if the list has ten people, a new one replaces the last one who isn’t ticked', () => {
  expect(personToReplace(people(9), [])).toBeUndefined();
  expect(personToReplace(people(10), ['9', '7'])).toBe('8');
  const signer = { id: '9', isSigner: true };
  expect(personToReplace([...people(9), signer], [])).toBe('8');
  const everybody = people(10).map(({ id }) => id);
  expect(personToReplace(people(10), everybody)).toBeUndefined();
});
