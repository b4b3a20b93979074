/** A number as it is typed in a hurry, with full-width digits, a Chinese full stop or blanks, in plain characters. */
export const plainNumber = (text: string) => text.normalize('NFKC').replace(/。/g, '.').replace(/\s/g, '');

const NUMERIC = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** Whether a keyboard is one for numbers. */
export const isNumeric = (keyboardType = 'default') => NUMERIC.includes(keyboardType);
