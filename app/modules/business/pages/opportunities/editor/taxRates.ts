import { TAXPAYER_TYPE } from '@/config/enums/leaseEnums';
import type { OptionItem } from '@/stores/dictStore';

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
  invoiceType?: string;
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

type RatesOf = (leasingModel?: string) => readonly OptionItem<number>[] | null;

/**
 * The devices under the rates that apply now, and whether any of them has changed. Where there are several rates to choose
 * from, the former one is taken back, and the device has to be confirmed.
 */
export function withTaxRates<Line extends { leasingModel?: string; taxRate?: number | null }>(
  lines: readonly Line[],
  ratesOf: RatesOf,
): { lines: Line[]; changed: boolean } {
  const next = lines.map(line => {
    const rates = ratesOf(line.leasingModel);
    const [only, ...others] = rates ?? [];
    if (!only) return line;
    if (others.length) return { ...line, taxRate: null };
    return only.value === line.taxRate ? line : { ...line, taxRate: only.value };
  });
  return { lines: next, changed: next.some((line, index) => line !== lines[index]) };
}
