import type { AnyField } from '../fields';

interface Limits extends AnyField {
  min?: number;
}

/** Where a number stepper starts. */
export const startingNumber = ({ min = 0 }: Limits) => min;

/** An amount that is nothing, or 0, stands at its lower limit. */
export const startingAmount = (given: unknown, limits: Limits) =>
  Number(given) ? given : startingNumber(limits);
