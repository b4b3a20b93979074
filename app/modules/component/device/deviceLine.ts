import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { durationUnit, workloadUnit } from '../valuation/valuationRules';
import { amountText } from '@/kit/values/amountText';
import { type LeaseTerms, leaseTags } from './leaseTags';

/** Numbers from a form are still the text that was typed. */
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
  /** 三免两减半: freight is free for leases of three months or more, and half-price from two months on. */
  threeOrTwoPreferentialPolicy?: boolean;
  /** Tags that the server has given the line. */
  tags?: string[] | null;

  // Terms of working time and staff: hours, yuan per hour, and how many operators there are for how many devices.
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

/** The number of devices in all lines. */
export const totalOf = (lines: readonly LeaseDeviceLine[]): number =>
  lines.reduce((sum, { num }) => sum + (Number(num) || 0), 0);

export const deviceTags = (line: LeaseDeviceLine) => [
  ...leaseTags(line),
  line.taxRate != null && `税率${line.taxRate}%`,
  line.threeOrTwoPreferentialPolicy && '三免两减半',
];

/** The expected quantities, and the minimum to pay. A line is measured either by time or by work. */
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
