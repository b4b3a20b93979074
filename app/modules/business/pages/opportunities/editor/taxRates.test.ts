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
])('with %j and the leasing model %s, the tax rates are %j', (by, leasingModel, rates) => {
  expect(taxRateOptions(table, by, leasingModel)?.map(({ value }) => value)).toEqual(rates);
});

test('after a change of the invoice type, a single tax rate is set, and several have to be chosen from again', () => {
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

test('while the tax rates aren’t loaded, changing the leasing model of a device clears its rate', () => {
  const rules = deviceRules(ratesOf({ ...SPECIAL, taxRateTable: [] }));
  const line = { valuationWay: 'HOUR', leasingModel: 'WET_LEASE', taxRate: 13 };
  expect(rules.leasingModel(undefined as never, line)).toEqual({ taxRate: null });
  // Changing the way of charging doesn't clear it.
  expect(rules.valuationWay(undefined as never, line)).not.toHaveProperty('taxRate');
});
