import { LightenDarkenColor, StyleTransformDp } from './styleTransform';

test.each([
  ['theme names', { color: 'red', fontSize: 'fs_12' }, { color: '#d92500', fontSize: 12 }],
  ['plain colours', { backgroundColor: '#333', borderColor: 'rgba(0,0,0,0.3)' }, null],
  ['an unknown colour', { backgroundColor: 'blue', width: 3 }, { width: 3 }],
  [
    'lengths, also nested ones',
    { margin: '20px', shadowOffset: { width: '2px' } },
    { margin: 20, shadowOffset: { width: 2 } },
  ],
  ['a negative length stays as it is', { marginTop: '-4px' }, null],
  ['a list of styles keeps theme names', [{ color: 'red', margin: '20px' }], [{ color: 'red', margin: 20 }]],
  ['plain numbers', { fontSize: 14, height: 46 }, null],
])('transforms a style: %s', (_, style, expected) => {
  const before = structuredClone(style);
  expect(StyleTransformDp(style as object)).toEqual(expected ?? style);
  expect(style).toEqual(before);
});

test('no style becomes an empty one, and null stays null', () => {
  expect(StyleTransformDp(undefined)).toEqual({});
  expect(StyleTransformDp(null)).toBeNull();
});

test.each([
  ['#d92500', 50, '#ff5732'],
  ['#000000', 10, '#0a0a0a'],
  ['ffffff', 10, 'ffffff'],
  ['', 10, ''],
])('%s lightened by %d is %s', (colour, amount, expected) => {
  expect(LightenDarkenColor(colour, amount)).toBe(expected);
});
