import { TAXPAYER_TYPE } from '@/config/enums/leaseEnums';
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

/** A level of the tax table: kind of taxpayer, leasing model, kind of invoice, and at last the rates. */
export interface TaxRateNode {
  code?: string;
  /** As "13%". */
  taxRate?: string;
  children?: TaxRateNode[] | null;
}

/** Who invoices, and how; it decides the rates of the devices. */
export interface InvoicedBy {
  taxpayerQualificationType?: string;
  invoiceType?: string | null;
}

/** The rates that apply to a leasing model; nothing where the table knows none. */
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

/** The rates of an opportunity, by leasing model. Until the table is there, there are none to choose from. */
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

/** The device with another rate. The price that was typed stays, and what it is with or without tax follows. */
const changeTaxRate = <Line extends DeviceDemand>(line: Line, taxRate: number): Line => ({
  ...line,
  taxRate,
  ...pricePairs({ ...line, ...typedPrices(line), taxRate }),
});

/**
 * The devices under the rates that apply now, and whether any of them has changed. Where there are several rates to
 * choose from, the former one is taken back, and the device has to be confirmed.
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

/** What follows for the devices from another company or another kind of invoice. */
export function updateTaxRates(_changed: unknown, values: OpportunityValues): Partial<OpportunityValues> {
  // Until both are known, nobody can say which rates apply.
  if (!values.subject?.value || !values.invoiceType) return {};
  const { devices = [], taxRateTable } = values;
  const { lines, changed } = taxRateTable?.length
    ? applyTaxRates(devices, ratesOf(values))
    : // The table is still to come, and what applied before may not any more.
      { lines: devices.map(line => ({ ...line, taxRate: null })), changed: devices.length > 0 };
  if (!changed) return {};
  $toast('设备税率发生变化，请重新确认');
  return { devices: lines };
}
