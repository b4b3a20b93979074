/** How many machines a warehouse has (`totalCount`), and how many of them are free (`deviceCount`). */
export interface Stock {
  totalCount?: number | string;
  deviceCount?: number | string;
}

/** Sets the total. No more machines can be free than there are, so that number may go down as well. */
export const withTotal = <Own extends Stock>(stock: Own, totalCount: number): Own => ({
  ...stock,
  totalCount,
  deviceCount: Math.min(Number(stock.deviceCount ?? 0), totalCount),
});
