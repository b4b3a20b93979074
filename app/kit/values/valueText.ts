import { textOf } from '@/form/choosers/Option';

/** A value as text; each element of a list has a line of its own. */
export const valueText = (value: unknown): string =>
  [value]
    .flat()
    .map(part => textOf(part))
    .filter(Boolean)
    .join('\n');
