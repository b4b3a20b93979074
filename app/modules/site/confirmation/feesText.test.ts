import { feesText } from './feesText';

const fee = (amountCustomer: number | string, feeStatus = 'CONSENSUS') => ({ amountCustomer, feeStatus });
const entry = (...feeItemAdditionList: ReturnType<typeof fee>[]) => [
  { serviceDeviceId: '1', feeItemAdditionList },
];

test.each([
  [entry(fee(0.1), fee('0.2')), '共2项，合计0.3元', '共2项，合计0.3元'],
  [entry(fee(80), fee('20.5', 'WAITING')), '共2项，合计100.5元', '共2项，合计80元'],
  [entry(fee(0)), '共1项，合计0元', '共1项'],
  [entry(), '共0项，合计0元', '共0项'],
])('the fees %j are shown as %s on entry, and as %s on exit', (fees, entering, leaving) => {
  expect(feesText('enter', fees)).toBe(entering);
  expect(feesText('exit', fees)).toBe(leaving);
});
