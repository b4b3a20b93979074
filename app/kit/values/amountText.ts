/** An amount with two decimals and its unit. Undefined if the amount is missing, but not if it is 0. */
export const amountText = (amount: number | string | null | undefined, unit = ''): string | undefined =>
  amount == null || amount === '' ? undefined : Number(amount).toFixed(2) + unit;
