import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { durationUnit, workloadUnit } from '../valuation/valuationRules';
import { amountText } from '@/kit/values/amountText';
import { type LeaseTerms, leaseTags } from './leaseTags';

/** A typed number stays the text that it was typed as. */
type Amount = number | string | null;

/** One device that a customer wants to lease. */
export interface LeaseDeviceLine extends LeaseTerms {
  deviceName?: string;
  brandName?: string;
  model?: string;
  num?: number;
  taxRate?: number | null;
  entryDate?: string;
  leasingDays?: Amount;
  workload?: Amount;
  minimumTime?: Amount;
  minimumWorkload?: Amount;
  minimumPrice?: Amount;
  initPrice?: Amount;
  /** The policy of three free and two half-priced months. */
  threeOrTwoPreferentialPolicy?: boolean;
  /** What the server says of the line. */
  tags?: string[] | null;

  // Terms of working time and staff: hours, yuan an hour, and so many operators for so many devices.
  dryLeaseMonthWorkTime?: Amount;
  dryLeaseOvertimeFee?: Amount;
  wetLeaseDayWorkTime?: Amount;
  wetLeaseMonthWorkTime?: Amount;
  wetLeaseOvertimeFee?: Amount;
  machineTeamUnitDeviceNum?: Amount;
  machineTeamUnitOperatorNum?: Amount;
  wetLeaseNightConstructionStartTime?: string | null;
  wetLeaseNightConstructionEndTime?: string | null;
  wetLeaseNightConstructionCost?: Amount;
}

/** How many devices the lines ask for. */
export const totalOf = (lines: readonly LeaseDeviceLine[]): number =>
  lines.reduce((sum, { num }) => sum + (Number(num) || 0), 0);

export const deviceTags = (line: LeaseDeviceLine) => [
  ...leaseTags(line),
  line.taxRate != null && `税率${line.taxRate}%`,
  line.threeOrTwoPreferentialPolicy && '三免两减半',
];

/** What is expected and what is paid at least. A line is counted by its time or by its work. */
export function quantityRows(line: LeaseDeviceLine): InfoCardItem[] {
  const days = durationUnit(line);
  const work = workloadUnit(line);
  const quantity = (name: string, value: Amount | undefined, unit?: string): InfoCardItem => ({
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
