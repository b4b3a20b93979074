import { LEASING_MODEL, VALUATION_WAY } from '@/config/enums/leaseEnums';

type Shown = 'display' | 'hidden';

/** Which quantities a device has that is paid by the hour or by its work, and in which unit. */
interface ValuationRule {
  isExt: true;
  unit: string;
  leasingDays: Shown;
  workload: Shown;
  minimumTime: Shown;
  minimumWorkload: Shown;
}

const byDuration = (unit: string): ValuationRule => ({
  isExt: true,
  unit,
  leasingDays: 'display',
  workload: 'hidden',
  minimumTime: 'display',
  minimumWorkload: 'hidden',
});

const byWorkload = (unit: string): ValuationRule => ({
  isExt: true,
  unit,
  leasingDays: 'hidden',
  workload: 'display',
  minimumTime: 'hidden',
  minimumWorkload: 'display',
});

const RULES = new Map<string | undefined, ValuationRule>([
  ['HOUR', byDuration('小时')],
  ['CUBIC', byWorkload('方')],
  ['WADE', byWorkload('趟')],
  ['TON', byWorkload('吨')],
]);

export const getDeviceValuationRule = (way?: string) => RULES.get(way);
export const checkValuationWayExt = (way?: string) => RULES.has(way);

/** How one device is paid. */
export interface ValuationOfLine {
  leasingModel?: string;
  valuationWay?: string;
  /** The device's own unit of work, if the way of payment has none. */
  unit?: string | null;
}

/** The unit for the duration of a lease. Undefined if the device isn't paid by time. */
export function durationUnit({ valuationWay }: ValuationOfLine): string | undefined {
  if (valuationWay === VALUATION_WAY.OTHER.value) return undefined;
  const rule = getDeviceValuationRule(valuationWay);
  if (rule?.leasingDays === 'hidden') return undefined;
  return valuationWay === VALUATION_WAY.MACHINE_TEAM.value ? '台班' : (rule?.unit ?? '天');
}

/** The unit for the work of a device. Undefined if it is paid by time. */
export function workloadUnit({ valuationWay, unit }: ValuationOfLine): string | undefined {
  if (valuationWay === VALUATION_WAY.OTHER.value) return unit ?? '';
  const rule = getDeviceValuationRule(valuationWay);
  return rule?.workload === 'display' ? rule.unit : undefined;
}

const NO_TERMS = {
  hasDryMonth: false,
  hasDryDay: false,
  hasWetMonth: false,
  hasWetMachineTeam: false,
  hasWetExt: false,
};

/** Which sections of valuation terms a set of devices needs. */
export type ValuationFlags = typeof NO_TERMS;

function flagOf({ leasingModel, valuationWay }: ValuationOfLine): keyof ValuationFlags | undefined {
  if (leasingModel === LEASING_MODEL.DRY_LEASE.value) {
    if (valuationWay === 'MONTH') return 'hasDryMonth';
    return valuationWay === 'DAY' ? 'hasDryDay' : undefined;
  }
  if (leasingModel !== LEASING_MODEL.WET_LEASE.value) return undefined;
  if (valuationWay === 'MONTH') return 'hasWetMonth';
  return valuationWay === 'MACHINE_TEAM' ? 'hasWetMachineTeam' : 'hasWetExt';
}

export function getShowValuationsNeed(lines?: readonly ValuationOfLine[] | null): ValuationFlags {
  const flags = { ...NO_TERMS };
  for (const line of lines ?? []) {
    const flag = flagOf(line);
    if (flag) flags[flag] = true;
  }
  return flags;
}

/** The links above the form of valuation terms, each with its text and section. */
export function getShowValuationSection(flags: Partial<ValuationFlags> = {}) {
  const { hasDryDay, hasDryMonth, hasWetMonth, hasWetMachineTeam, hasWetExt } = flags;
  const dry = hasDryDay || hasDryMonth;
  const sections: [label: string, value: string, shown?: boolean][] = [
    ['进场日', 'DRY_ENTRY', dry],
    ['退场日', 'DRY_EXIT', dry],
    ['干租-月租', 'DRY_MONTH', hasDryMonth],
    ['湿租', 'WET_BASE', hasWetMonth || hasWetMachineTeam || hasWetExt],
    ['湿租-月租', 'WET_MONTH', hasWetMonth],
    ['湿租-台班', 'WET_MACHINE_TEAM', hasWetMachineTeam],
    ['其他', 'OTHER', true],
  ];
  return sections.filter(([, , shown]) => shown).map(([label, value]) => ({ label, value }));
}
