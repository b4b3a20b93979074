/** Replaces full-width digits and Chinese full stops in a typed number, and removes blanks. */
export const plainNumber = (text: string) => text.normalize('NFKC').replace(/。/g, '.').replace(/\s/g, '');

/** What a form submits while a number is still being typed: the number, not the text. */
export function typedNumber(shown: unknown): number | null | undefined {
  if (typeof shown !== 'string') return shown as number | null | undefined;
  return shown === '' || Number.isNaN(Number(shown)) ? undefined : Number(shown);
}

const NUMERIC = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** Whether it is a keyboard for numbers. */
export const isNumeric = (keyboardType = 'default') => NUMERIC.includes(keyboardType);
