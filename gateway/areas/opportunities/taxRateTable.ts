import type { TaxRateNode } from '@/modules/business/pages/opportunities/editor/taxRates';

const rates = (code: string, ...percents: number[]): TaxRateNode => ({
  code,
  children: percents.map(percent => ({ taxRate: `${percent}%` })),
});

/** Tax rates by taxpayer, leasing model and kind of invoice. Some kinds of invoice have two rates to choose from. */
export const taxRateTable: TaxRateNode[] = [
  {
    code: 'GENERAL_TAXPAYER',
    children: [
      {
        code: 'DRY_LEASE',
        children: [rates('NO_INVOICING', 0), rates('ORDINARY_INVOICE', 13, 3), rates('SPECIAL_INVOICE', 13)],
      },
      {
        code: 'WET_LEASE',
        children: [rates('NO_INVOICING', 0), rates('ORDINARY_INVOICE', 9, 3), rates('SPECIAL_INVOICE', 9)],
      },
    ],
  },
  {
    code: 'SMALL_SCALE_TAXPAYER',
    children: ['DRY_LEASE', 'WET_LEASE'].map(code => ({
      code,
      children: [rates('NO_INVOICING', 0), rates('ORDINARY_INVOICE', 1), rates('SPECIAL_INVOICE', 1, 3)],
    })),
  },
];

/** The rates for a taxpayer, a leasing model and an invoice: 9%, 3% */
export const ratesFor = (...codes: string[]): string[] =>
  codes
    .reduce<TaxRateNode[]>(
      (nodes, code) => nodes.find(node => node.code === code)?.children ?? [],
      taxRateTable,
    )
    .map(({ taxRate = '' }) => taxRate);
