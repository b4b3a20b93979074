import { pick } from 'es-toolkit';
import type { CostCatalogEntry, CostRow } from './CostRow';

/** Turns a catalog entry into a cost. All fields of the entry are sent with it. */
const toCostRow = (entry: CostCatalogEntry): CostRow => ({
  ...entry,
  costId: entry.id,
  costName: entry.name,
  money: entry.priceStatus === 'NEED' ? 0 : -1,
});

const enabled = (catalog: readonly CostCatalogEntry[]) =>
  catalog.filter(({ status }) => status === 'ENABLED');

/** The optional costs, which can be added to the preset ones. */
export const riskCosts = (catalog: readonly CostCatalogEntry[]): CostRow[] =>
  enabled(catalog)
    .filter(({ presetType }) => presetType !== 'PRESET')
    .map(toCostRow);

/** The costs that the form starts with: the stored ones, updated from the catalog, or the preset ones. */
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
