import { readRows } from '@tests/readRows';
import { canAddOperator, deviceRows, deviceStatusText, isPaperInReview } from './fulfillment';

const wet = { leasingModel: 'WET_LEASE' };

test.each([
  [wet, 'RENTING', ['设备服务单： -', '进场起租时间： -', '机手： -']],
  [{}, 'WAITING_CONFIRM_EXIT', ['设备服务单： -', '计划退租时间： -', '实际退租时间： -']],
  [{}, 'A_NEW_STATE', ['设备服务单： -']],
])('%j in status %s shows only the times that matter', (group, status, rows) => {
  expect(readRows(deviceRows(group, { status }))).toEqual(rows);
});

test.each([
  [{ num: 2, amountTotal: 0 }, '附加费用： 共2项'],
  [{ num: 2, amountTotal: 80.5 }, '附加费用： 共2项，合计80.5元'],
  [{ num: 0 }, undefined],
])('extra fees %j are shown as %s', (serviceFee, row) => {
  expect(readRows(deviceRows({}, { serviceFee })).find(text => text.startsWith('附加费用'))).toBe(row);
});

test('an unknown status is shown as a dash', () => {
  expect(deviceStatusText({ status: 'RENTING', statusDesc: '在租中' })).toBe('在租中');
  expect(deviceStatusText({ status: 'A_NEW_STATE', statusDesc: '新状态' })).toBe('-');
});

test("operators can be added to a merchant's wet lease until the device stops working", () => {
  expect(canAddOperator(wet, { status: 'RENTING' }, 'tenant')).toBe(true);
  expect(canAddOperator(wet, { status: 'RENTING' }, 'customer')).toBe(false);
  expect(canAddOperator(wet, { status: 'WAITING_QUIT' }, 'tenant')).toBe(false);
  expect(canAddOperator({ leasingModel: 'DRY_LEASE' }, { status: 'RENTING' }, 'tenant')).toBe(false);
});

test('an uploaded paper confirmation only matters in the status that waits for it', () => {
  const papers = { auditingPaperEnterConfirm: 1, auditingPaperExitConfirm: 0 };
  expect(isPaperInReview({ status: 'WAITING_CONFIRM_APPROACH', ...papers })).toBe(true);
  expect(isPaperInReview({ status: 'WAITING_CONFIRM_EXIT', ...papers })).toBe(false);
  expect(isPaperInReview({ status: 'RENTING', ...papers })).toBe(false);
});
