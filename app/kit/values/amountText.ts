/** An amount with two decimals and its unit; nothing for a missing one. Zero is an amount. */
export const amountText = (amount: number | string | null | undefined, unit = ''): string | undefined =>
  amount == null || amount === '' ? undefined : Number(amount).toFixed(2) + unit;
