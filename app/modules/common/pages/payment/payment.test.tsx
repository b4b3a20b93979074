import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import { paymentState } from './PayCodeRecord';

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await pass(1000);
};
const enter = (amount: string) => fireEvent.changeText(screen.getByPlaceholderText('请填写收款金额'), amount);
const reopen = async (params: object) => {
  act(() => $goBack());
  await pass(500);
  act(() => $navigate('PayCode', params));
  await pass(500);
};

const order = { type: 'order', id: '350001' };
const bill = { type: 'customer', billId: '610001', amount2Received: 3200.5 };

test('an order asks for the amount, and its code runs out, is renewed and paid', async () => {
  const { model, act: outside } = await openScreen('PayCode', order);
  expect(openScreens()).toEqual(['Start', 'PayCode', 'PayCodeSet']);
  await press('生成二维码');
  expect(screen.getByText('请设置金额')).toBeOnTheScreen();
  enter('1200.5');
  await press('生成二维码');
  expect(openScreens()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('¥1200.5')).toBeOnTheScreen();

  await pass(31 * 60_000);
  await reopen(order);
  expect(screen.getByText('超时关闭')).toBeOnTheScreen();
  expect(screen.getByText('二维码已失效,请重新生成')).toBeOnTheScreen();

  await press('重新生成');
  await press('确定');
  expect(screen.getByText('待支付')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toMatchObject([{ recordId: '350001', payAmount: 1200.5 }]);

  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  await reopen(order);
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
});

test('a league order with a known amount has its code at once', async () => {
  await openScreen('PayCode', { type: 'order', id: '370001', isLeague: true, amount2Received: 5000 });
  expect(openScreens()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('¥5000')).toBeOnTheScreen();
  expect(screen.getByText('分享到微信')).toBeOnTheScreen();

  fireEvent(screen.getByLabelText('收款码'), 'error', { nativeEvent: {} });
  expect(screen.queryByLabelText('收款码')).toBeNull();
  await press('二维码加载失败，点击重试');
  expect(screen.getByLabelText('收款码')).toBeOnTheScreen();
});

test('what was paid before isn’t asked for again', async () => {
  const rest = { ...order, amount2Received: 3000, forRest: true };
  const { model, act: outside } = await openScreen('PayCode', rest);
  enter('2000');
  await press('生成二维码');
  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  // Paid while it was shown.
  await press('重新生成');
  await press('确定');
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toHaveLength(1);
  await press('重新生成');
  await press('确定');
  expect(screen.getByText('¥1000')).toBeOnTheScreen();

  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  await reopen({ ...rest, amount2Received: 500 });
  expect(openScreens()).toEqual(['Start', 'PayCode', 'PayCodeSet']);
  await press('生成二维码');
  expect(screen.getByText('¥500')).toBeOnTheScreen();
  expect(screen.getByText('待支付')).toBeOnTheScreen();
});

test('no other amount is asked for once the customer has paid', async () => {
  const { model, act: outside } = await openScreen('PayCode', order);
  enter('2000');
  await press('生成二维码');
  fireEvent.press(screen.getByLabelText('修改金额'));
  await pass(500);
  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  enter('1500');
  await press('生成二维码');
  expect(openScreens()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  expect(screen.getByText('¥2000')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toHaveLength(1);
});

test.each([
  [{ payStatus: 'SUCCESS_PAY' }, '支付成功', '已完成支付,请重新生成'],
  [{ payStatus: 'WAITING_PAY' }, '待支付', '尚未生成二维码'],
  [{ payStatus: 'WAITING_PAY', billQRCodeUrl: 'a.png' }, '待支付', undefined],
  [undefined, '待支付', '尚未生成二维码'],
])('how a payment stands doesn’t depend on the picture: %p', (code, label, over) => {
  expect(paymentState(code)).toEqual({ label, over });
});

test('a code that may be dead isn’t shown', async () => {
  const { lose, model } = await openScreen('PayCode', bill);
  const picture = () => screen.getByLabelText('收款码').props.source as unknown[];
  const first = picture();
  fireEvent.press(screen.getByLabelText('修改金额'));
  await pass(500);
  enter('800');
  lose('billing.billCodePay');
  await press('生成二维码');
  act(() => $goBack());
  await pass(500);
  expect(screen.getByText('尚未生成二维码')).toBeOnTheScreen();
  expect(picture()).not.toEqual(first);
  await press('重新生成');
  expect(screen.getByText('¥800')).toBeOnTheScreen();
  expect(screen.queryByText('尚未生成二维码')).toBeNull();

  // Paid meanwhile: there is nothing left to make a code for.
  model.bills.change(bill.billId, { status: 'PAY_SUCCESS' });
  await press('重新生成');
  await press('确定');
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  // Nor does another try make it look unpaid.
  await press('重新生成');
  await press('确定');
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
});

test('a bill is paid in parts: a code that has been paid leaves the rest', async () => {
  const { model, act: outside } = await openScreen('PayCode', bill);
  const pay = () => outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  const changeAmount = async () => {
    fireEvent.press(screen.getByLabelText('修改金额'));
    await pass(500);
  };
  await changeAmount();
  enter('2000');
  await press('生成二维码');
  pay();
  await changeAmount();
  expect(openScreens()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  expect(screen.getByText('¥2000')).toBeOnTheScreen();

  await changeAmount();
  expect(screen.getByDisplayValue('1200.5')).toBeOnTheScreen();
  enter('1200.51');
  await press('生成二维码');
  expect(screen.getByText('最大输入金额为1200.5')).toBeOnTheScreen();
  enter('1000');
  await press('生成二维码');
  pay();
  for (const text of ['支付成功', '¥200.5']) {
    await press('重新生成');
    await press('确定');
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  pay();
  expect(model.bills.get(bill.billId).status).toBe('PAY_SUCCESS');
});

test('asked for another bill, it shows nothing of the former', async () => {
  await openScreen('PayCode', bill);
  act(() => $navigate('PayCode', { ...bill, billId: '610005', amount2Received: 700 }));
  await pass(500);
  expect(screen.getByText('¥700')).toBeOnTheScreen();
  expect(screen.getByText('ZD610005')).toBeOnTheScreen();
});

test('a code that could not be read is not taken for none', async () => {
  const league = { type: 'order', id: '370001', isLeague: true, amount2Received: 5000 };
  const { model, lose } = await openScreen('PayCode', league);
  lose('leagueOrder.customerOrderQCode');
  await reopen(league);
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  const [first] = model.paymentCodes.all;
  await press('刷新');
  expect(screen.getByText('¥5000')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toEqual([first]);
});

test('another amount for a bill makes one code, of no more than what is due', async () => {
  const { model } = await openScreen('PayCode', bill);
  expect(screen.getByText('上海宏远建设工程有限公司')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('修改金额'));
  await pass(500);
  enter('3200.51');
  await press('生成二维码');
  expect(screen.getByText('最大输入金额为3200.5')).toBeOnTheScreen();

  const first = model.paymentCodes.all[0]!;
  enter('800');
  await press('生成二维码');
  expect(screen.getByText('¥800')).toBeOnTheScreen();
  expect(Number(model.paymentCodes.all[0]!.id) - Number(first.id)).toBe(1);
});

test.each([
  [{}, '您输入的收款金额超出银行额度', 0],
  [{ billId: '610005', intermediateMode: true, editabled: false }, '待支付', 1],
])('a bill of 20,000 with %p: %s', async (mode, text, codes) => {
  const { model } = await openScreen('PayCode', { ...bill, ...mode, amount2Received: 20_000 });
  expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  expect(model.paymentCodes.all).toHaveLength(codes);
});

test('a code whose answer was lost on the way shows all the same', async () => {
  const { lose } = await openScreen('PayCode', order);
  enter('1200');
  lose('order.customerOrderSetQCode');
  await press('生成二维码');
  act(() => $goBack());
  await pass(500);
  expect(screen.getByText('¥1200')).toBeOnTheScreen();
  expect(screen.queryByText('尚未生成二维码')).toBeNull();
});
