import { readSentence } from '@tests/readSentence';
import { valuationCards } from './valuationCards';
import { valuationClauses } from './valuationClauses';

const valuation = {
  dryEntryRuleTimeBefore: '10:00',
  dryEntryRuleTimeAfter: '15:00',
  dryExitRuleTimeBefore: '11:00',
  dryExitRuleTimeAfter: '16:00',
  wetEntryRuleTimeBefore: '09:00',
  wetEntryRuleTimeAfter: '14:00',
  machineTeamFoodBedType: 'FOOD',
  machineTeamTime: 8,
  timeoutInsufficient: 4,
};
const dryByMonth = {
  leasingModel: 'DRY_LEASE',
  valuationWay: 'MONTH',
  deviceName: '剪叉车',
  tags: ['三免两减半'],
};
const wetByMonth = { leasingModel: 'WET_LEASE', valuationWay: 'MONTH', deviceName: '挖掘机' };
const wet = (valuationWay: string) => ({ leasingModel: 'WET_LEASE', valuationWay });

test.each([
  [
    'a dry lease by the day',
    [{ leasingModel: 'DRY_LEASE', valuationWay: 'DAY', tags: ['三免两减半'] }],
    ['ENTRY', 'EXIT'],
  ],
  ['a dry lease by the shift', [{ leasingModel: 'DRY_LEASE', valuationWay: 'MACHINE_TEAM' }], []],
  ['a wet lease by the hour', [wet('HOUR')], ['DEVICE_WET_BASE_EXT FOOD_BED']],
  ['a wet lease by the day', [wet('DAY')], ['FOOD_BED']],
  [
    'two wet leases by the shift',
    [wet('MACHINE_TEAM'), wet('MACHINE_TEAM')],
    ['DEVICE_WET_BASE DEVICE_WET_BASE FOOD_BED', 'DEVICE_WET_TEAM DEVICE_WET_TEAM'],
  ],
  [
    'a dry and a wet lease by the month, one with 三免两减半',
    [dryByMonth, wetByMonth],
    [
      'ENTRY',
      'EXIT',
      'MONTH DEVICE_DRY DEVICE_MONTH_SMLJ',
      'DEVICE_WET_BASE FOOD_BED',
      'MONTH ENTRY EXIT DEVICE_WET_MONTH DEVICE_MONTH_SMLJ',
    ],
  ],
])('%s: only the clauses that apply are shown', (_what, devices, groups) => {
  const cards = valuationCards({ devices, valuation });
  expect(cards.map(({ clauses }) => clauses.map(({ type }) => type).join(' '))).toEqual(groups);
});

test('the clauses have the wording of the contract', () => {
  const devices = [
    { ...dryByMonth, dryLeaseMonthWorkTime: 240, dryLeaseOvertimeFee: 30 },
    wetByMonth,
    wet('MACHINE_TEAM'),
  ];
  const cards = valuationCards({ devices, valuation: { ...valuation, otherValuationRemark: '雨天减半' } });
  const lines = cards
    .flatMap(({ clauses }) => clauses)
    .map(line => readSentence(valuationClauses[line.type](line)));
  expect(lines).toEqual(
    expect.arrayContaining([
      '10:00 前(不含)进场计 1 天租金，15:00 及之后进场计 0 天租金，期间进场计 0.5 天租金',
      '11:00 前(不含)退场计 0 天租金，16:00 及之后退场计 1 天租金，期间退场计 0.5 天租金',
      '09:00 前(不含)进场计 1 天租金，14:00 及之后进场计 0 天租金，期间进场计 0.5 天租金',
      '剪叉车：设备每月累计工作时限为 240 小时，超时部分的费用为 30 元/台/小时',
      '承租方包住宿，不包伙食',
      '每个台班为 8 小时，超时不足 4 小时的按 0.5 个台班计算，超过 4 小时、不足 8 小时的按 1 个台班计算',
      '雨天减半',
    ]),
  );
  expect(
    lines.filter(line => line.startsWith('剪叉车：【三免两减半】单台设备连续租赁满90个自然日的')),
  ).toHaveLength(2);
});
