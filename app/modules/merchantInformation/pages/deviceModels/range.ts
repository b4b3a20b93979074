/** The texts of a range's two inputs. */
export interface Range {
  start: string;
  end: string;
}

export const NO_RANGE: Range = { start: '', end: '' };

export const isRange = ({ start, end }: Range) => start !== '' || end !== '';

/**
 * Corrects a range on blur: if the input `left` contradicts the other one, it takes over that one's value. An empty
 * input sets no limit.
 */
export function correctRange(range: Range, left: keyof Range): Range {
  const text = range[left].trim();
  const value = Number(text);
  if (!text || Number.isNaN(value)) return { ...range, [left]: '' };
  const other = left === 'start' ? range.end : range.start;
  const isBeyond = left === 'start' ? value > Number(other) : value < Number(other);
  return other !== '' && isBeyond ? { ...range, [left]: other } : range;
}
