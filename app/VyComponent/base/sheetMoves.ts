/** How far a draggable panel is open. */
export const SHEET = { CLOSED: 0, SMALL: 1, LARGE: 2 } as const;
export type SheetState = (typeof SHEET)[keyof typeof SHEET];

interface Percentages {
  panelLargeHeightPercentage?: number | null;
  panelSmallHeightPercentage?: number | null;
}

/** The panel's height, and how far it is pushed down while it is small. */
export function sheetHeights(
  windowHeight: number,
  { panelLargeHeightPercentage: large, panelSmallHeightPercentage: small }: Percentages,
) {
  const usual = windowHeight - 100;
  return {
    large: large ? (windowHeight * large) / 100 : usual,
    smallOffset: small && small < (large ?? 0) ? (windowHeight * small) / 100 : usual / 2,
  };
}

const FLING = 0.5;

/** The state of a panel after a drag. `dy` is the distance that it was dragged, `vy` the speed. */
export function afterDrag(
  state: SheetState,
  { dy, vy }: { dy: number; vy: number },
  { threshold, onlyLarge }: { threshold: number; onlyLarge: boolean },
): SheetState {
  if (dy === 0) return state;
  if (dy < -threshold || vy < -FLING) return SHEET.LARGE;
  if (dy <= threshold && vy <= FLING) return state;
  return state === SHEET.LARGE && onlyLarge ? SHEET.CLOSED : SHEET.SMALL;
}

/** Whether the panel still follows the finger. `offset` is how far it has been dragged so far. */
export function followsDrag(state: SheetState, offset: number, base: number): boolean {
  if (state === SHEET.SMALL) return Math.abs(offset) <= base;
  return state === SHEET.LARGE && offset > -1;
}
