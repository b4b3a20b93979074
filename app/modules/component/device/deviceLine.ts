import type { InfoCardItem } from '../InfoCard/InfoCardItem';
import { durationUnit, workloadUnit } from '../valuation/valuationRules';
import { amountText } from '../values/amountText';
import { type LeaseTerms, leaseTags } from './leaseTags';

/** One device that a customer wants to lease. */
export interface LeaseDeviceLine extends LeaseTerms {
  deviceName?: string;
  brandName?: string;
  model?: string;
  num?: number;
  taxRate?: number | null;
  entryDate?: string;
  leasingDays?: number | null;
  workload?: number | null;
  minimumTime?: number | null;
  minimumWorkload?: number | null;
  minimumPrice?: number | null;
  initPrice?: number | null;
  /** The policy of three free and two half-priced months. */
  threeOrTwoPreferentialPolicy?: boolean;
}

export const deviceTags = (line: LeaseDeviceLine) => [
  ...leaseTags(line),
  line.taxRate != null && `税率${line.taxRate}%`,
  line.threeOrTwoPreferentialPolicy && '三免两减半',
];

/** What is expected and what is paid at least. A line is counted by its time or by its work. */
export function quantityRows(line: LeaseDeviceLine): InfoCardItem[] {
  const days = durationUnit(line);
  const work = workloadUnit(line);
  const quantity = (name: string, value: number | null | undefined, unit?: string): InfoCardItem => ({
    name,
    value,
    unit,
    visible: unit !== undefined,
  });
  return [
    { name: '预计进场时间', value: line.entryDate },
    quantity('预计租赁时长', line.leasingDays, days),
    quantity('预计工作量', line.workload, work),
    quantity('保底租赁时长', line.minimumTime, days),
    quantity('保底工作量', line.minimumWorkload, work),
    { name: '单台保底金额', value: amountText(line.minimumPrice, '元') },
    { name: '单台起步价', value: amountText(line.initPrice, '元') },
  ];
}
