import type { AnyField } from '../fields';

interface Limits extends AnyField {
  min?: number;
}

/** The number that a stepper starts with. */
export const startingNumber = ({ min = 0 }: Limits) => min;

/** An amount that is missing or 0 becomes the lower limit. */
export const startingAmount = (given: unknown, limits: Limits) =>
  Number(given) ? given : startingNumber(limits);
