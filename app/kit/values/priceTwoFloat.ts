/**
 * Rounds a calculated amount to two decimals. Most halves are rounded up even if a double stores them as slightly less:
 * 1.005 becomes 1.01, but 2.135 becomes 2.13.
 */
export function priceTwoFloat(value?: number | string | null): number {
  if (!value) return 0;
  return Math.round(100 * (Number(value) + Number.EPSILON)) / 100;
}
