import { selectionOf, toggled, valueOf, valuesOf } from './chosenOptions';

const COSTS = [
  { id: '1', costName: '运费' },
  { id: '2', costName: '油费、水费' },
  { id: '3', costName: '保险' },
];
const FIELDS = { itemKey: 'costName', itemValue: 'id' };

test('labels are in the order in which their values were chosen', () => {
  let values = ['2', '1', '3'].reduce<unknown[]>(toggled, []);
  expect(selectionOf(COSTS, values, FIELDS)).toEqual({
    label: '油费、水费、运费、保险',
    value: ['2', '1', '3'],
  });
  values = toggled(values, '1');
  expect(selectionOf(COSTS, values, FIELDS)).toEqual({ label: '油费、水费、保险', value: ['2', '3'] });
});

test.each([
  ['a plain text', 'A', 'A', []],
  ['a zero', 0, 0, []],
  ['a chosen option', { label: '甲', value: false }, false, []],
  ['several options', { label: '甲、乙', value: ['A', 'B'] }, ['A', 'B'], ['A', 'B']],
  ['nothing', null, undefined, []],
])('reads the chosen value from %s', (_what, choice, value, values) => {
  expect(valueOf(choice)).toEqual(value);
  expect(valuesOf(choice)).toEqual(values);
});
