/** Adds two numbers, and rounds the sum to `digits` decimal places, so that 0.1 + 0.2 is 0.3. @public */
export function add(a: number, b: number, digits = 3): number {
  const scale = 10 ** digits;
  return Math.round(a * scale + b * scale) / scale;
}

/** @public */
export const subtract = (a: number, b: number, digits = 3) => add(a, -b, digits);

export interface StepLimits {
  min?: number;
  max?: number;
}

export interface StepRules extends StepLimits {
  step?: number;
  precision?: number;
}

/** The number after one press of a button. A text that isn't a number becomes the lower limit. */
export function stepped(value: unknown, direction: 1 | -1, rules: StepRules): number {
  const { min, max, step = 1, precision } = rules;
  const from = Number(value);
  if (Number.isNaN(from)) return min ?? 0;
  const next = (direction > 0 ? add : subtract)(from, step, precision);
  if (direction < 0) return min === undefined ? next : Math.max(min, next);
  return max === undefined ? next : Math.min(max, next);
}

/** The number that a typed text becomes when the input loses the focus. */
export function numberOnBlur(text: unknown, { min, max }: StepLimits, outside?: number): number {
  const value = Number(text);
  if (Number.isNaN(value)) return outside ?? min ?? 0;
  if (min !== undefined && value < min) return outside ?? min;
  if (max !== undefined && value > max) return outside ?? max;
  return value;
}

/** Removes all characters that don't belong to a whole number. */
export const wholeNumber = (text: string) => text.replace(/-(?=\D)/g, '').replace(/[^\d-]/g, '');
