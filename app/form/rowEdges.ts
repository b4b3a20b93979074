import type { AnyField } from './fields';

/** The edges of a row, which depend on its neighbours. */
export interface RowEdges {
  /** The first row of a section has rounded corners, and contains the form's header. */
  first: boolean;
  /** The last row of a section. */
  last: boolean;
  roundTop: boolean;
  roundBottom: boolean;
  /** There is a gap after the row. */
  gap: boolean;
}

interface Corners {
  showTopRadius: boolean;
  showBottomRadius: boolean;
}

/** Lists of rows, and custom widgets without a title, are placed directly on the page background. */
export const isUnframed = ({ valueType, title }: AnyField) =>
  valueType === 'rows' || (valueType === 'custom' && !title);

/** Whether there is a gap between a row and the next one. */
const hasGapBetween = (row: AnyField, next?: AnyField) =>
  !!row.splitLine || (!!next && (!!next.section || isUnframed(row) || isUnframed(next)));

/** Sections end at a gap and at the end of the form. Hidden rows count like visible ones. */
export function edgesOf(rows: readonly AnyField[], index: number, corners: Corners): RowEdges {
  const first = index === 0 || hasGapBetween(rows[index - 1] ?? {}, rows[index]);
  const gap = hasGapBetween(rows[index] ?? {}, rows[index + 1]);
  const last = gap || index === rows.length - 1;
  return {
    first,
    last,
    gap,
    roundTop: first && corners.showTopRadius,
    roundBottom: last && corners.showBottomRadius,
  };
}
