import { tentativeTotal } from './tentativeTotal';

const month = { valuationWay: 'MONTH', num: 2, leasingDays: '45', taxMonthPrice: 3000 };
const customer = (money: number | string) => ({ undertakeObject: 'PARTY_B', money });

test.each([
  ['a month has 30 days', [month], [], 9000],
  [
    'work is charged by its amount',
    [{ valuationWay: 'TON', num: 1, workload: '200', taxPrice: 2.5 }],
    [],
    500,
  ],
  [
    'each shift is charged',
    [{ valuationWay: 'MACHINE_TEAM', num: 3, leasingDays: 2, taxMachineTeamPrice: 800 }],
    [],
    4800,
  ],
  [
    'a line without its price counts 0, and the others still count',
    [{ valuationWay: 'DAY', num: 1 }, month],
    [],
    9000,
  ],
  [
    'only costs of the customer with an amount count',
    [month],
    [customer('200.5'), customer(-1), customer(0), { undertakeObject: 'PARTY_A', money: 70 }],
    9200.5,
  ],
  ['without devices and costs, it is 0', [], [], 0],
])('the expected total: %s', (_rule, devices, costs, total) => {
  expect(tentativeTotal(devices, costs)).toBe(total);
});
