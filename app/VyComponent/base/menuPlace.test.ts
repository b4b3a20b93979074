import { menuPlace } from './menuPlace';

const anchor = (top: number, right = 15) => ({
  left: 345 - right,
  right,
  top,
  width: 15,
  height: 20,
  topHeight: top + 20,
});

test.each([
  ['below an anchor at the top', anchor(40), 3, { above: false, top: 60 }],
  ['below its anchor, if that leaves space for two rows', anchor(532), 5, { above: false, top: 552 }],
  ['above its anchor otherwise', anchor(533), 5, { above: true, top: 533 - 200 - 8 - 2 }],
  ['at the top of a window that is too low for it', anchor(150), 8, { above: true, top: 0 }, 400],
  ['with its arrow at the anchor', anchor(40, 60), 1, { arrowRight: 60 + 7.5 - 8 - 6 }],
  ['with its arrow inside the menu', anchor(40, 300), 1, { arrowRight: 150 - 12 - 2 }],
])('a menu is placed %s', (_, place, rows, expected, windowHeight = 812) => {
  expect(menuPlace(place, rows, windowHeight)).toMatchObject(expected);
});
