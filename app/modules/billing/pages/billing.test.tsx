import { act, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';
import { api } from '@/api/api';
import { events } from '@/services/events';
import { appShell } from '@/services/appShell';
import { DeviceClipBoard } from '@/services/phone/DeviceClipBoard';
import type { OpenBill } from './Bill';
import { billDate, monthOf } from './billMonth';
import type { BillSide } from './billSides';
import { showConfirmation } from './confirmation/showConfirmation';
import { billNotice } from './details/billNotice';
import { loadBill } from './details/loadBill';

const customer: BillSide = 'BillingCustomer';
const merchant: BillSide = 'BillingMerchant';
const intermediary = { cooperationMode: 'INTERMEDIATE_MODE', billCycle: '2026-05' };

test.each<[BillSide, Partial<OpenBill>, string | undefined]>([
  [
    customer,
    { status: 'PRE_BILL', billCycle: '2026-12-01', billDay: 5 },
    '12月账单预生成，请于1月5号前，完成进场、退场、台班单提交。1月5日零点，12月账单将推送客户、商户确认。',
  ],
  [
    merchant,
    { status: 'PRE_BILL' },
    '-月账单预生成，请于-月-号前，完成进场、退场、台班单提交。-月-日零点，-月账单将推送客户、商户确认。',
  ],
  [customer, { status: 'BILLED', billCycle: '2026-05' }, '5月账单已正式出账，推送承租方确认'],
  [
    customer,
    { ...intermediary, status: 'BILLED', tenantStatus: 'BILLED' },
    '5月账单已正式出账。居间模式，待出租方确认后，承租方进行确认。',
  ],
  [
    customer,
    { ...intermediary, status: 'BILLED', tenantStatus: 'CONFIRMED' },
    '居间模式，出租方已完成账单确认，承租方可进行账单确认。',
  ],
  [
    merchant,
    { ...intermediary, status: 'BILLED', billConfirmUpdate: 'IS_CONFIRM_UPDATE' },
    '因账单统计费用发生更新，请您重新确认本期账单',
  ],
  [
    merchant,
    { ...intermediary, status: 'SETTLE_ABLE', customerStatus: 'BILLED' },
    '居间模式，出租方已完成账单确认，承租方可进行账单确认。',
  ],
  [customer, { ...intermediary, status: 'PAY_SUCCESS' }, '居间模式，承租方与出租方完成账单确认'],
  [customer, { status: 'CONFIRMED' }, undefined],
  [customer, { ...intermediary, status: 'APPROVING' }, undefined],
])('in %s, the bill %p has the notice: %s', (side, bill, notice) =>
  expect(billNotice(bill, side)).toBe(notice),
);

test('if a month is too short for the bill day, its last day is used', () => {
  expect([billDate('2026-02', 31), billDate('2026-05-17', 5)]).toEqual(['2026-02-28', '2026-05-05']);
  expect([monthOf('2026-12-31'), monthOf('2026-07'), monthOf(), monthOf('2026-13')]).toEqual([
    12,
    7,
    undefined,
    undefined,
  ]);
});

test.each([
  ['610001', 'CustomWebView'],
  ['610005', 'PayCode'],
  ['610006', 'PayInfo'],
])('paying the bill %s opens the screen %s', async (id, where) => {
  await openScreen('BillingDetail', { id, type: customer });
  await press('账单支付');
  expect(openScreenNames()).toEqual(['Start', 'BillingDetail', where]);
});

test('the result of a checkout is accepted only for its own bill, with valid amounts, and once', async () => {
  await openScreen('BillingDetail', { id: '610001', type: customer });
  const sendResult = async (result: object) => {
    act(() => events.emit('H5_WRITE_OFF_RESULT', result));
    await advanceTime(500);
    return openScreenNames()?.at(-1);
  };
  expect(await sendResult({ billId: '610001' })).toBe('BillingDetail');
  await press('账单支付');
  expect(await sendResult({ billId: '610002', needToPaidAmount: 5 })).toBe('CustomWebView');
  expect(await sendResult({ billId: '610001', needToPaidAmount: 'much' })).toBe('CustomWebView');
  expect(openScreenNames()).toHaveLength(3);
  act(() => appShell.interrupt('BillingDetail', { id: '610002', type: customer }));
  await advanceTime(500);
  act(() => $goBack());
  await advanceTime(500);
  const rest = { needToPaidAmount: 3000.5, payAmount: 200, paymentMethod: 'CODE' };
  expect(await sendResult({ ...rest, billId: 610001, editabled: false })).toBe('PayCode');
  expect(openScreenNames()).toHaveLength(3);
  expect(screen.getByText('¥3000.5')).toBeOnTheScreen();
  expect(screen.getByLabelText('修改金额')).toBeOnTheScreen();
  expect(await sendResult({ billId: '610001' })).toBe('PayCode');
});

test('if the payee’s account fails to load, no bank account is shown', async () => {
  const gateway = await openScreen('PayInfo', { billId: '610001', type: 'customer' });
  expect(screen.getAllByText('栎帆机械租赁（上海）有限公司')).toHaveLength(2);
  act(() => $goBack());
  await advanceTime(500);
  gateway.loseResponse('billing.billSubjectDetail');
  act(() => $navigate('PayInfo', { billId: '610001', type: 'customer' }));
  await advanceTime(500);
  expect(screen.queryByText('户名')).toBeNull();
  expect(screen.queryByText('复制打款信息')).toBeNull();
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
});

test('the amount to transfer is reloaded when the user returns to the app', async () => {
  const billId = '610001';
  const { model, actOutside } = await openScreen('PayInfo', { billId, type: 'customer' });
  expect(screen.getByText('3200.5')).toBeOnTheScreen();
  await api.billing.billCodePay({ billId, payAmount: 1000 });
  actOutside('客户扫码付款', model.paymentCodes.all[0]!.id);
  act(() => appShell.refetchAfterReturn());
  await advanceTime(500);
  expect(screen.getByText('2200.5')).toBeOnTheScreen();
});

test('the copied payment details include the name, number and bank of the account', async () => {
  const copied = jest.spyOn(DeviceClipBoard, 'set').mockResolvedValue(undefined);
  await openScreen('PayInfo', { billId: '610001', type: 'customer' });
  await press('复制打款信息');
  expect(copied.mock.lastCall?.[0]).toMatch(
    /户名 +栎帆机械租赁（上海）有限公司\s+账号 +3100 6618 0013 9001\s+开户行 +交通银行/,
  );
});

test('a confirmation can’t be dated before the bill was sent out; if it is refused, the form stays open', async () => {
  const { actOutside: outside } = await openScreen('BillingDetail', { id: '610003', type: customer });
  await press('更多操作', '上传账单确认件', '确认并提交审批');
  expect(screen.getByText(/^\d+月5日账单出账给客户，请准确填写对账确认日期$/)).toBeOnTheScreen();

  await press('请选择日期', '确定', '确认并提交审批');
  expect(screen.getByText('出租方尚未确认账单，请稍后再提交')).toBeOnTheScreen();
  expect(openScreenNames()).toEqual(['Start', 'BillingDetail', 'BillConfirm']);

  outside('在线确认账单', '610016');
  await press('确认并提交审批');
  expect(openScreenNames()).toEqual(['Start', 'BillingDetail']);
  expect(screen.getByText('审批中')).toBeOnTheScreen();
  await press('更多操作', '审批进度');
  expect(screen.getByText(/^审批节点/)).toBeOnTheScreen();
});

test('a merchant’s bill can be confirmed on paper, and then needs an approval like a customer’s', async () => {
  const { model } = await openScreen('Billing');
  const bill = model.bills.all.find(
    ({ side, status, cooperationMode }) =>
      side === 'merchant' && status === 'BILLED' && cooperationMode === 'SUBLET_MODE',
  )!;
  act(() => $navigate('BillingDetail', { id: bill.id, type: merchant }));
  await advanceTime(500);
  await press('更多操作', '上传账单确认件', '请选择日期', '确定', '确认并提交审批');
  expect(bill.status).toBe('APPROVING');
  await press('更多操作', '审批进度');
  expect(screen.getByText(/^审批节点/)).toBeOnTheScreen();
});

test('the confirmation of the rent is shown even if the server refuses that of the service fee', async () => {
  const { model } = await openScreen('Billing');
  const { id } = model.bills.all.find(({ status }) => status === 'SETTLE_ABLE')!;
  const bill = await loadBill(merchant, id);
  await act(() => showConfirmation({ ...bill, commissionBillId: 'unknown' }, merchant));
  await advanceTime(500);
  expect(openScreenNames()).toEqual(['Start', 'Billing', 'PdfTabView']);
  expect(screen.getByRole('tab', { name: '租赁计费账单' })).toBeOnTheScreen();
});

test('the log recognises PDFs without an extension by their address, and shows other files as pictures', async () => {
  const { model } = await openScreen('Billing');
  const bill = model.bills.get('610002');
  bill.files = ['paper.pdf?sign=1', 'page.png', 'page'].map(name => ({
    fileId: name,
    url: `https://files/${name}`,
  }));
  act(() => $navigate('BillLog', { billId: bill.id }));
  await advanceTime(500);
  expect(screen.getAllByText(/^账单确认件/)).toHaveLength(1);
});

test('a merchant’s bill shows the service fee, and the amounts that have been settled', async () => {
  await openScreen('BillingDetail', { id: '610024', type: merchant }, '13800000002');
  await press('点击查看【服务费账单】');
  expect(screen.getByText('本期应结算服务费')).toBeOnTheScreen();
  await press('点击查看【租赁计费账单】');
  expect(screen.getByText('本期基础租金')).toBeOnTheScreen();
  await press('账单确认件及结算明细', '结算明细');
  expect(screen.getByText('16960元')).toBeOnTheScreen();
  expect(screen.getByText('848元')).toBeOnTheScreen();
});

test('navigating back to the bills can switch to the other tab', async () => {
  await openScreen('Billing');
  const chosen = () => screen.getByRole('tab', { selected: true });
  expect(chosen()).toHaveTextContent('客户账单');
  act(() => $navigate('Billing', { type: merchant }));
  await advanceTime(500);
  expect(chosen()).toHaveTextContent('商户账单');
});
