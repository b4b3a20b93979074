/** How many machines stand somewhere, and how many of them are free. */
export interface Stock {
  totalCount?: number | string;
  deviceCount?: number | string;
}

/** No more machines can be free than there are. */
export const withTotal = <Own extends Stock>(stock: Own, totalCount: number): Own => ({
  ...stock,
  totalCount,
  deviceCount: Math.min(Number(stock.deviceCount ?? 0), totalCount),
});
