import type { AnyField } from './fields';

/** How a row sits among the others. */
export interface RowEdges {
  /** Begins a section: rounded corners, and the form's header inside. */
  first: boolean;
  /** Ends a section. */
  last: boolean;
  roundTop: boolean;
  roundBottom: boolean;
  /** A gap follows. */
  gap: boolean;
}

interface Corners {
  showTopRadius: boolean;
  showBottomRadius: boolean;
}

/** Sections end at `splitLine` and at the end of the form. Hidden rows keep their place. */
export function edgesOf(rows: readonly AnyField[], index: number, corners: Corners): RowEdges {
  const first = index === 0 || !!rows[index - 1]?.splitLine;
  const gap = !!rows[index]?.splitLine;
  const last = gap || index === rows.length - 1;
  return {
    first,
    last,
    gap,
    roundTop: first && corners.showTopRadius,
    roundBottom: last && corners.showBottomRadius,
  };
}
