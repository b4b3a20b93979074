import { readRows } from '@tests/readRows';
import { costRows, costTotal } from './costs';

test('the total consists of the amounts that the lessee pays', () => {
  const lessee = { undertakeObjectCode: 'PARTY_B' };
  const costs = [{ ...lessee, money: -50 }, { ...lessee, money: 120 }, lessee];
  expect(costTotal([...costs, { undertakeObjectCode: 'PARTY_A', money: 800 }])).toBe('120.00');
  expect(costTotal([])).toBe('0.00');
});

test.each([
  [{ undertakeObjectCode: 'PARTY_B', money: 0 }, ['承担对象 承租方', '金额(元) 0']],
  [{ undertakeObjectCode: 'PARTY_B', money: -1 }, ['承担对象 承租方']],
  [{ undertakeObjectCode: 'PARTY_B' }, ['承担对象 承租方', '金额(元) 0']],
  [{ undertakeObjectCode: 'PARTY_A', money: 5 }, ['承担对象 出租方']],
  [{ undertakeObjectCode: 'SHARED', undertakeObjectDesc: '双方' }, ['承担对象 双方']],
  [{}, ['承担对象 -']],
])('%j is shown as %j', (cost, rows) => {
  expect(readRows(costRows(cost))).toEqual(rows);
});
