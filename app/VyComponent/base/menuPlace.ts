import { px2dp } from './metrics';
import type { AnchorPlace } from './VyTackLayout';

export const ROW_HEIGHT = px2dp(40);
export const MENU_WIDTH = px2dp(150);
export const MENU_RIGHT = px2dp(8);
export const ARROW = { width: px2dp(12), height: px2dp(8) };

const GAP = px2dp(2);

/** Places a menu below its anchor, or above it if less than two rows of space would be left below the menu. */
export function menuPlace(
  { top, height, right, width, topHeight }: AnchorPlace,
  rows: number,
  windowHeight: number,
) {
  const menu = rows * ROW_HEIGHT;
  const above = windowHeight - menu - top < 2 * ROW_HEIGHT;
  const middle = right + width / 2 - MENU_RIGHT - ARROW.width / 2;
  return {
    above,
    // A very low window may have no room for the menu above the anchor either.
    top: above ? Math.max(topHeight - height - menu - ARROW.height - GAP, 0) : topHeight,
    /** The arrow points at the middle of the anchor, but stays within the menu. */
    arrowRight: Math.min(Math.max(middle, GAP), MENU_WIDTH - ARROW.width - GAP),
  };
}
