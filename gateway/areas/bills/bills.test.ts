import { signedIn } from '@gateway/signedIn';
import { api } from '@/api/api';
import { where } from '../../lists';
import { counterpartOf } from './billRecord';

const rows = async (query: object) => {
  const { records } = await api.billing.billingCustomerPages(query);
  return records.map(({ id }) => id);
};
const detail = () => api.billing.billingCustomerDetail({ billId: '610001' });
const code = (payAmount: number) => api.billing.billCodePay({ billId: '610001', payAmount });

test('a bill accepts no more than the open amount, to the cent, and changes its status when it is paid', async () => {
  const { model, actOutside } = await signedIn();
  const payByCode = async (amount: number) => {
    await code(amount);
    actOutside('客户扫码付款', model.paymentCodes.all[0]!.id);
  };
  expect(await rows({ queryStatus: 'PAY_WAITING' })).toContain('610001');
  await expect(code(3200.51)).rejects.toThrow('收款金额超过待支付金额');
  await payByCode(1000.1);
  await payByCode(0.2);
  expect(await detail()).toMatchObject({
    status: 'PAY_PART_SUCCESS',
    summary: { custAmount2Received: 2200.2, amount2Received: 2200.2, totalFee: 3200.5 },
  });
  actOutside('客户转账到账', '610001');
  expect(await detail()).toMatchObject({ status: 'PAY_SUCCESS', summary: { custAmountPaid: 3200.5 } });
  await expect(code(1)).rejects.toThrow('账单当前不能支付');
  expect(await rows({ queryStatus: 'PAY_SUCCESS', appCustomer: 'ZD610001' })).toEqual(['610001']);
});

test('in intermediary mode, the customer gets the copy that the merchant has signed', async () => {
  await signedIn('13800000003');
  const copies = async (billId: string) => (await api.billing.billFiles({ billId }))!.billESignFiles;
  expect(await copies('610003')).toHaveLength(0);
  expect(await copies('610004')).toHaveLength(1);
});

test('a bill shows what is still open from the same customer’s earlier bills', async () => {
  const { model } = await signedIn();
  const [last, ...others] = model.bills.all.filter(({ side }) => side === 'customer');
  for (const [place, month] of ['2026-01', '2026-02'].entries()) {
    Object.assign(others[place]!, { ...last, id: others[place]!.id, month, payments: [] });
  }
  Object.assign(last!, { month: '2026-03' });
  const history = async (billId: string) =>
    (await api.billing.billingCustomerDetail({ billId })).summary?.amountReceivableHistory;
  expect([await history(others[0]!.id), await history(others[1]!.id), await history(last!.id)]).toEqual([
    0, 3200.5, 6401,
  ]);
});

test('a merchant’s bill is settled only once, and in intermediary mode only after the customer has paid', async () => {
  const { model, actOutside } = await signedIn('13800000002');
  const customers = where(model.bills.all, { status: 'CONFIRMED', cooperationMode: 'INTERMEDIATE_MODE' });
  const { id: billId } = counterpartOf(model, customers[0]!);
  const settle = () => actOutside('商户账单结算完成', billId);
  expect(settle).toThrow('请重新选择');
  actOutside('客户转账到账', customers[0]!.id);
  settle();
  const { status, summary, settleRecordDetails } = await api.billing.billingMerchantDetail({ billId });
  expect([status, summary?.amount2Paid]).toEqual(['SETTLE_COMPLETED', 0]);
  expect(settleRecordDetails?.[0]?.settleAmount).toBe(summary?.totalFee);
  expect(settle).toThrow('请重新选择');
});
