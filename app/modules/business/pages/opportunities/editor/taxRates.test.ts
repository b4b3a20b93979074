import { deviceRules } from '../device/deviceRules';
import { ratesOf, taxRateOptions, applyTaxRates } from './taxRates';

const leasing = (code: string, invoiceType: string, ...rates: string[]) => ({
  code,
  children: [{ code: invoiceType, children: rates.map(taxRate => ({ taxRate })) }],
});
const table = [
  {
    code: 'GENERAL_TAXPAYER',
    children: [
      leasing('DRY_LEASE', 'SPECIAL_INVOICE', '13%'),
      leasing('WET_LEASE', 'SPECIAL_INVOICE', '9%', '6%'),
    ],
  },
];
const SPECIAL = { invoiceType: 'SPECIAL_INVOICE' };

test.each([
  [SPECIAL, 'DRY_LEASE', [13]],
  [SPECIAL, 'WET_LEASE', [9, 6]],
  [SPECIAL, undefined, undefined],
  [{ invoiceType: 'NO_INVOICING' }, 'DRY_LEASE', undefined],
  [{ ...SPECIAL, taxpayerQualificationType: 'SMALL_SCALE_TAXPAYER' }, 'DRY_LEASE', undefined],
])('%j and %s allow the rates %j', (by, leasingModel, rates) => {
  expect(taxRateOptions(table, by, leasingModel)?.map(({ value }) => value)).toEqual(rates);
});

test('another invoice settles a single rate, and asks again where there are several', () => {
  const lines = [
    { leasingModel: 'DRY_LEASE', taxRate: 3 },
    { leasingModel: 'WET_LEASE', taxRate: 9 },
    { taxRate: 1 },
  ];
  const rates = (leasingModel?: string) => taxRateOptions(table, SPECIAL, leasingModel);
  const { lines: next, changed } = applyTaxRates(lines, rates);
  expect([changed, next.map(({ taxRate }) => taxRate)]).toEqual([true, [13, null, 1]]);
  expect(applyTaxRates([next[0]!], rates).changed).toBe(false);
});

test('a device that is leased otherwise doesn’t keep its rate while nobody can say which ones apply', () => {
  const rules = deviceRules(ratesOf({ ...SPECIAL, taxRateTable: [] }));
  const line = { valuationWay: 'HOUR', leasingModel: 'WET_LEASE', taxRate: 13 };
  expect(rules.leasingModel(undefined as never, line)).toEqual({ taxRate: null });
  // Another way to charge it changes nothing about that.
  expect(rules.valuationWay(undefined as never, line)).not.toHaveProperty('taxRate');
});
