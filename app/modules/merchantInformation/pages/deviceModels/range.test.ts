import { type Range, correctRange } from './range';

test.each<[Range, keyof Range, Range]>([
  [{ start: '10', end: '9' }, 'end', { start: '10', end: '10' }],
  [{ start: '10', end: '9' }, 'start', { start: '9', end: '9' }],
  [{ start: '9', end: '10' }, 'start', { start: '9', end: '10' }],
  [{ start: '9', end: '10' }, 'end', { start: '9', end: '10' }],
  [{ start: '5', end: '' }, 'end', { start: '5', end: '' }],
  [{ start: '5', end: ' ' }, 'end', { start: '5', end: '' }],
  [{ start: '', end: '' }, 'end', { start: '', end: '' }],
  [{ start: '1.2.3', end: '4' }, 'start', { start: '', end: '4' }],
])('%j, when its %s loses focus, becomes %j', (range, left, settled) => {
  expect(correctRange(range, left)).toEqual(settled);
});
