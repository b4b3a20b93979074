/** A number as it is typed in a hurry, with full-width digits, a Chinese full stop or blanks, in plain characters. */
export const plainNumber = (text: string) => text.normalize('NFKC').replace(/。/g, '.').replace(/\s/g, '');

/** What a form submits of a number that somebody is still typing: the number, not the text. */
export function typedNumber(shown: unknown): number | null | undefined {
  if (typeof shown !== 'string') return shown as number | null | undefined;
  return shown === '' || Number.isNaN(Number(shown)) ? undefined : Number(shown);
}

const NUMERIC = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** Whether a keyboard is one for numbers. */
export const isNumeric = (keyboardType = 'default') => NUMERIC.includes(keyboardType);
