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

/** Lists of rows, and content without a title, lie on the ground of the page. */
export const isApart = ({ valueType, title }: AnyField) =>
  valueType === 'rows' || (valueType === 'own' && !title);

/** Whether a gap lies between two rows that follow each other. */
const areSplit = (row: AnyField, next?: AnyField) =>
  !!row.splitLine || (!!next && (!!next.section || isApart(row) || isApart(next)));

/** Sections end at a gap and at the end of the form. Hidden rows keep their place. */
export function edgesOf(rows: readonly AnyField[], index: number, corners: Corners): RowEdges {
  const first = index === 0 || areSplit(rows[index - 1] ?? {}, rows[index]);
  const gap = areSplit(rows[index] ?? {}, rows[index + 1]);
  const last = gap || index === rows.length - 1;
  return {
    first,
    last,
    gap,
    roundTop: first && corners.showTopRadius,
    roundBottom: last && corners.showBottomRadius,
  };
}
