import { pick } from 'es-toolkit';
import type { CostCatalogEntry, CostRow } from './CostRow';

/** A cost goes out with all that the catalog says of it. */
const toCostRow = (entry: CostCatalogEntry): CostRow => ({
  ...entry,
  costId: entry.id,
  costName: entry.name,
  money: entry.priceStatus === 'NEED' ? 0 : -1,
});

const enabled = (catalog: readonly CostCatalogEntry[]) =>
  catalog.filter(({ status }) => status === 'ENABLED');

/** The costs that can be added to those that every opportunity has. */
export const riskCosts = (catalog: readonly CostCatalogEntry[]): CostRow[] =>
  enabled(catalog)
    .filter(({ presetType }) => presetType !== 'PRESET')
    .map(toCostRow);

/** The costs that an opportunity begins with: its own, as the catalog has them by now, or those that every new one has. */
export function startingCosts(
  rows: readonly CostRow[] | null | undefined,
  catalog: readonly CostCatalogEntry[],
): CostRow[] {
  if (!rows?.length) {
    return enabled(catalog)
      .filter(({ presetType }) => presetType === 'PRESET')
      .map(toCostRow);
  }
  return rows.map(stored => {
    const row = { ...stored, undertakeObject: stored.undertakeObject ?? stored.undertakeObjectCode };
    const entry = catalog.find(({ id }) => id === row.costId);
    if (!entry) return row;
    const hasAmount = entry.priceStatus !== 'UNNEEDED';
    return {
      ...toCostRow(entry),
      ...row,
      ...(!hasAmount && pick(toCostRow(entry), ['money', 'priceStatus'])),
    };
  });
}
