import { afterDrag, SHEET, sheetHeights } from './sheetMoves';

const { CLOSED, SMALL, LARGE } = SHEET;

test.each([
  ['none given', {}, 567, 283.5],
  ['only a small one', { panelSmallHeightPercentage: 30 }, 567, 283.5],
  ['both', { panelLargeHeightPercentage: 80, panelSmallHeightPercentage: 30 }, 533.6, 200.1],
])('calculates the heights of a panel from its percentages: %s', (_, percentages, large, smallOffset) => {
  const heights = sheetHeights(667, percentages);
  expect(heights.large).toBeCloseTo(large);
  expect(heights.smallOffset).toBeCloseTo(smallOffset);
});

test.each([
  ['a tap', LARGE, { dy: 0, vy: 0 }, true, LARGE],
  ['a short drag', SMALL, { dy: -90, vy: 0.1 }, false, SMALL],
  ['a long drag up', SMALL, { dy: -101, vy: 0 }, false, LARGE],
  ['a fling down', SMALL, { dy: 20, vy: 0.6 }, true, SMALL],
  ['a fling down from the top', LARGE, { dy: 20, vy: 0.6 }, false, SMALL],
  ['a fling down where there is no small state', LARGE, { dy: 20, vy: 0.6 }, true, CLOSED],
])('decides how far a panel is open after %s from state %s', (_, from, gesture, onlyLarge, to) => {
  expect(afterDrag(from, gesture, { threshold: 100, onlyLarge })).toBe(to);
});
