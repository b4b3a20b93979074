/** The texts of two inputs. */
export interface Range {
  start: string;
  end: string;
}

export const NO_RANGE: Range = { start: '', end: '' };

export const isRange = ({ start, end }: Range) => start !== '' || end !== '';

/** What becomes of a range when one of its inputs is left: that one gives way to the other. */
export function settledRange(range: Range, left: keyof Range): Range {
  const other = left === 'start' ? range.end : range.start;
  const value = Number(range[left]);
  if (Number.isNaN(value)) return { ...range, [left]: '' };
  const isBeyond = left === 'start' ? value > Number(other) : value < Number(other);
  return other !== '' && isBeyond ? { ...range, [left]: other } : range;
}
