import { TAXPAYER_TYPE } from '@/config/enums/leaseEnums';
import type { LookUpResult } from '@/form/fields';
import type { OptionItem } from '@/stores/dictStore';
import type { DeviceDemand } from '../device/DeviceDemand';
import type { RatesOf } from '../device/deviceRules';
import { typedPrices } from '../device/deviceFormValues';
import { pricePairs } from '../device/prices';
import type { OpportunityValues } from './OpportunityValues';

declare module '@/api/Calls' {
  interface Calls {
    'business.getTaxRateList': () => TaxRateNode[];
  }
}

/** A node of the tax table. From the top, its levels are: taxpayer type, leasing model, invoice type, and tax rate. */
export interface TaxRateNode {
  code?: string;
  /** Such as "13%". */
  taxRate?: string;
  children?: TaxRateNode[] | null;
}

/** The taxpayer type of our company, and the invoice type. They decide which tax rates apply. */
export interface InvoicedBy {
  taxpayerQualificationType?: string;
  invoiceType?: string | null;
}

/** The tax rates that apply to a leasing model; null if the table has none. */
export function taxRateOptions(
  table: readonly TaxRateNode[],
  { taxpayerQualificationType, invoiceType }: InvoicedBy,
  leasingModel?: string,
): OptionItem<number>[] | null {
  const codes = [
    taxpayerQualificationType || TAXPAYER_TYPE.GENERAL_TAXPAYER.value,
    leasingModel,
    invoiceType,
  ];
  const rates = codes.reduce<readonly TaxRateNode[]>(
    (nodes, code) => nodes.find(node => node.code === code)?.children ?? [],
    table,
  );
  if (!rates.length) return null;
  return rates.map(({ taxRate = '' }) => ({ label: taxRate, value: parseInt(taxRate, 10) }));
}

/** Returns the tax rates of an opportunity for each leasing model; `[]` while the table isn't loaded. */
export const ratesOf =
  ({ taxRateTable = [], subject, invoiceType }: OpportunityValues): RatesOf =>
  leasingModel =>
    taxRateTable.length
      ? taxRateOptions(
          taxRateTable,
          { taxpayerQualificationType: subject?.taxpayerQualificationType, invoiceType },
          leasingModel,
        )
      : [];

/** Changes the tax rate of a device. The price that the user typed stays, the calculated one changes. */
const changeTaxRate = <Line extends DeviceDemand>(line: Line, taxRate: number): Line => ({
  ...line,
  taxRate,
  ...pricePairs({ ...line, ...typedPrices(line), taxRate }),
});

/**
 * Applies the current tax rates to the devices, and says whether any device has changed. If there are several rates to
 * choose from, the former one is cleared, and the user has to choose again.
 */
export function applyTaxRates<Line extends DeviceDemand>(lines: readonly Line[], rates: RatesOf) {
  const next = lines.map((line): Line => {
    const [only, ...others] = rates(line.leasingModel) ?? [];
    if (!only) return line;
    if (others.length) return { ...line, taxRate: null };
    return only.value === line.taxRate ? line : changeTaxRate(line, only.value);
  });
  return { lines: next, changed: next.some((line, index) => line !== lines[index]) };
}

/** Updates the tax rates of the devices after a change of our company or of the invoice type. */
export function updateTaxRates(
  _changed: unknown,
  values: OpportunityValues,
): Pick<OpportunityValues, 'devices'> & Pick<LookUpResult, 'objection'> {
  // The tax rates depend on both.
  if (!values.subject?.value || !values.invoiceType) return {};
  const { devices = [], taxRateTable } = values;
  const { lines, changed } = taxRateTable?.length
    ? applyTaxRates(devices, ratesOf(values))
    : // The table isn't loaded yet, and the former rates may no longer apply.
      { lines: devices.map(line => ({ ...line, taxRate: null })), changed: devices.length > 0 };
  return changed ? { devices: lines, objection: '设备税率发生变化，请重新确认' } : {};
}
