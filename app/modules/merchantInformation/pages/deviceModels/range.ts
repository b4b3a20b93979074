/** The texts of two inputs. */
export interface Range {
  start: string;
  end: string;
}

export const NO_RANGE: Range = { start: '', end: '' };

export const isRange = ({ start, end }: Range) => start !== '' || end !== '';

/** What becomes of a range when one of its inputs is left: that one gives way to the other. An empty one sets no limit. */
export function correctRange(range: Range, left: keyof Range): Range {
  const text = range[left].trim();
  const value = Number(text);
  if (!text || Number.isNaN(value)) return { ...range, [left]: '' };
  const other = left === 'start' ? range.end : range.start;
  const isBeyond = left === 'start' ? value > Number(other) : value < Number(other);
  return other !== '' && isBeyond ? { ...range, [left]: other } : range;
}
