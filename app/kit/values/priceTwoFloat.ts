/** An amount that the app worked out, in whole cents. Halves go up, also where a double holds them just below. */
export function priceTwoFloat(value?: number | string | null): number {
  if (!value) return 0;
  return Math.round(100 * (Number(value) + Number.EPSILON)) / 100;
}
