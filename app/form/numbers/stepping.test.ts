import { plainNumber } from './plainNumber';
import { numberOnBlur, stepped, type StepRules, wholeNumber } from './stepping';

test.each<[unknown, 1 | -1, StepRules, number]>([
  [0.1, 1, { step: 0.2 }, 0.3],
  [1.001, 1, { step: 0.001 }, 1.002],
  [1.5, -1, { min: 1 }, 1],
  [9.5, 1, { max: 10 }, 10],
  ['7', -1, {}, 6],
  ['abc', 1, { min: 2 }, 2],
])('%j moved by %i with %j is %d', (value, direction, rules, result) => {
  expect(stepped(value, direction, rules)).toBe(result);
});

test('a typed number outside its limits becomes the nearest limit, or the default', () => {
  const limits = { min: 1, max: 10 };
  expect(['', '25', '7.5', '-'].map(text => numberOnBlur(text, limits))).toEqual([1, 10, 7.5, 1]);
  expect(['', '25', '7.5', '-'].map(text => numberOnBlur(text, limits, 5))).toEqual([5, 5, 7.5, 5]);
  expect(numberOnBlur('', { min: 0 })).toBe(0);
});

test('characters that do not belong to a number are removed or replaced', () => {
  expect(['1a2.5', '-x3', '-3', '--3', '-'].map(wholeNumber)).toEqual(['125', '3', '-3', '-3', '-']);
  expect(['１２．５', '3。5', ' 138 0000 0001'].map(plainNumber)).toEqual(['12.5', '3.5', '13800000001']);
});
