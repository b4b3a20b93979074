import type { LeaseDeviceLine } from '../device/deviceLine';
import type { ClauseFacts, ClauseType } from './valuationClauses';
import { checkValuationWayExt, getShowValuationsNeed } from './valuationRules';
import type { ValuationTerms } from './ValuationTerms';

/** The fields of an opportunity or order that the clauses depend on. */
export interface ValuedRecord {
  devices?: readonly LeaseDeviceLine[] | null;
  valuation?: ValuationTerms | null;
}

export interface ClauseLine extends ClauseFacts {
  type: ClauseType;
}

const timesOf = (lease: 'dry' | 'wet', valuation: ValuationTerms) => ({
  entryTimeBefore: valuation[`${lease}EntryRuleTimeBefore`],
  entryTimeAfter: valuation[`${lease}EntryRuleTimeAfter`],
  exitTimeBefore: valuation[`${lease}ExitRuleTimeBefore`],
  exitTimeAfter: valuation[`${lease}ExitRuleTimeAfter`],
});

/** The clause on operators and night work. There is none for machines leased by the day or on terms of their own. */
function staffClause({ valuationWay = '' }: LeaseDeviceLine): ClauseType | undefined {
  if (['MONTH', 'MACHINE_TEAM'].includes(valuationWay)) return 'DEVICE_WET_BASE';
  return checkValuationWayExt(valuationWay) ? 'DEVICE_WET_BASE_EXT' : undefined;
}

/** The valuation clauses that apply to the devices of a record, in titled groups. */
export function valuationCards(record: ValuedRecord): { title: string; clauses: ClauseLine[] }[] {
  const devices = record.devices ?? [];
  const valuation = record.valuation ?? {};
  const need = getShowValuationsNeed(devices);
  const isDry = need.hasDryDay || need.hasDryMonth;
  const isWet = need.hasWetMonth || need.hasWetMachineTeam || need.hasWetExt;
  const dry = timesOf('dry', valuation);
  const wet = timesOf('wet', valuation);

  /** One clause for each device with this leasing model for which `clauseOf` names one. */
  const each = (
    leasingModel: string,
    clauseOf: (device: LeaseDeviceLine) => ClauseType | undefined | false,
  ) =>
    devices.flatMap(device => {
      const type = device.leasingModel === leasingModel && clauseOf(device);
      return type ? [{ type, device, valuation }] : [];
    });
  const relief: ClauseLine[] = devices
    .filter(({ tags }) => tags?.length)
    .map(device => ({ type: 'DEVICE_MONTH_SMLJ', device }));

  const cards: [title: string, isShown: unknown, clauses: ClauseLine[]][] = [
    ['进场日条款（适用干租、按月/按日计价）', isDry, [{ type: 'ENTRY', ...dry }]],
    ['退场日条款（适用干租、按月/按日计价）', isDry, [{ type: 'EXIT', ...dry }]],
    [
      '干租-月租条款（适用干租、按月计价）',
      need.hasDryMonth,
      [
        { type: 'MONTH' },
        ...each('DRY_LEASE', ({ valuationWay }) => valuationWay === 'MONTH' && 'DEVICE_DRY'),
        ...relief,
      ],
    ],
    [
      '湿租基础条款（适用于湿租、各计价方式）',
      isWet,
      [...each('WET_LEASE', staffClause), { type: 'FOOD_BED', valuation }],
    ],
    [
      '湿租-月租条款（适用于湿租、按月计价）',
      need.hasWetMonth,
      [
        { type: 'MONTH' },
        { type: 'ENTRY', ...wet },
        { type: 'EXIT', ...wet },
        ...each('WET_LEASE', ({ valuationWay }) => valuationWay === 'MONTH' && 'DEVICE_WET_MONTH'),
        ...relief,
      ],
    ],
    [
      '湿租-台班条款（适用于湿租、按台班计价）',
      need.hasWetMachineTeam,
      each('WET_LEASE', ({ valuationWay }) => valuationWay === 'MACHINE_TEAM' && 'DEVICE_WET_TEAM'),
    ],
    ['其他', valuation.otherValuationRemark, [{ type: 'OTHER', valuation }]],
  ];
  return cards.filter(([, isShown]) => isShown).map(([title, , clauses]) => ({ title, clauses }));
}
