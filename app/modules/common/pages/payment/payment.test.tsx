import { act, fireEvent, screen } from '@testing-library/react-native';
import { wechat } from '@/platform/wechat';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import { paymentState } from './PayCodeRecord';

const reopen = async (params: object) => {
  act(() => $goBack());
  await advanceTime(500);
  act(() => $navigate('PayCode', params));
  await advanceTime(500);
};

const order = { type: 'order', id: '350001' };
const league = { type: 'order', id: '370001', isLeague: true, amount2Received: 5000 };
const bill = { type: 'customer', billId: '610001', amount2Received: 3200.5 };

test('an order asks for the amount; its code expires, is renewed and is paid', async () => {
  const { model, actOutside: outside } = await openScreen('PayCode', order);
  expect(openScreenNames()).toEqual(['Start', 'PayCode', 'PayCodeSet']);
  await press('生成二维码');
  expect(screen.getByText('请设置金额')).toBeOnTheScreen();
  fill('请填写收款金额', '1200.5');
  await press('生成二维码');
  expect(openScreenNames()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('¥1200.5')).toBeOnTheScreen();

  await advanceTime(31 * 60_000);
  await reopen(order);
  expect(screen.getByText('超时关闭')).toBeOnTheScreen();
  expect(screen.getByText('二维码已失效,请重新生成')).toBeOnTheScreen();

  await press('重新生成', '确定');
  expect(screen.getByText('待支付')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toMatchObject([{ recordId: '350001', payAmount: 1200.5 }]);

  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  await reopen(order);
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
});

test('a joint venture order with a known amount gets its code at once, and a failed picture can be reloaded', async () => {
  await openScreen('PayCode', league);
  expect(openScreenNames()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('¥5000')).toBeOnTheScreen();
  expect(screen.getByText('分享到微信')).toBeOnTheScreen();

  fireEvent(screen.getByLabelText('收款码'), 'error', { nativeEvent: {} });
  expect(screen.queryByLabelText('收款码')).toBeNull();
  fireEvent.press(screen.getByText('二维码加载失败，点击重试'));
  await advanceTime();
  expect(screen.getByLabelText('收款码')).toBeOnTheScreen();
});

test('the shared card of a joint venture order contains the amount and the payment id of its code', async () => {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareMiniProgram').mockResolvedValue(undefined);
  const { model } = await openScreen('PayCode', league);
  await press('分享到微信', '微信好友');
  const [page, query] = share.mock.calls[0]![1].path.split('?');
  expect(page).toBe('/pages/pay/pay');
  expect(Object.fromEntries(new URLSearchParams(query))).toEqual({
    partyBName: '郭宏伟',
    contractSignerName: '郭宏伟',
    partyAName: '上海联创机械租赁有限公司',
    code: 'DD370001',
    payAmount: '5000',
    payOrderId: model.paymentCodes.all[0]!.id,
  });
});

test('changing the amount of a joint venture order keeps its payment id', async () => {
  await openScreen('PayCode', league);
  const sent = recordRequests();
  await press('修改金额');
  fill('请填写收款金额', '800');
  await press('生成二维码');
  expect(sent['customer-qrcode']).toEqual({
    customerOrderId: '370001',
    amount: '800',
    retryQrCode: true,
    payOrderId: '370001',
  });
  expect(screen.getByText('¥800')).toBeOnTheScreen();
});

test('amounts that have been paid aren’t asked for again', async () => {
  const rest = { ...order, amount2Received: 3000, forRest: true };
  const { model, actOutside: outside } = await openScreen('PayCode', rest);
  fill('请填写收款金额', '2000');
  await press('生成二维码');
  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  // The customer has paid while the code was shown.
  await press('重新生成', '确定');
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toHaveLength(1);
  await press('重新生成', '确定');
  expect(screen.getByText('¥1000')).toBeOnTheScreen();

  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  await reopen({ ...rest, amount2Received: 500 });
  expect(openScreenNames()).toEqual(['Start', 'PayCode', 'PayCodeSet']);
  await press('生成二维码');
  expect(screen.getByText('¥500')).toBeOnTheScreen();
  expect(screen.getByText('待支付')).toBeOnTheScreen();
});

test('the amount can’t be changed once the customer has paid', async () => {
  const { model, actOutside: outside } = await openScreen('PayCode', order);
  fill('请填写收款金额', '2000');
  await press('生成二维码', '修改金额');
  outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  fill('请填写收款金额', '1500');
  await press('生成二维码');
  expect(openScreenNames()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  expect(screen.getByText('¥2000')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toHaveLength(1);
});

test.each([
  [{ payStatus: 'SUCCESS_PAY' }, '支付成功', '已完成支付,请重新生成'],
  [{ payStatus: 'WAITING_PAY' }, '待支付', '尚未生成二维码'],
  [{ payStatus: 'WAITING_PAY', billQRCodeUrl: 'a.png' }, '待支付', undefined],
  [undefined, '待支付', '尚未生成二维码'],
])('the payment status doesn’t depend on the code’s picture: %p', (code, label, over) => {
  expect(paymentState(code)).toEqual({ label, over });
});

test('a code that may have been replaced isn’t shown', async () => {
  const { loseResponse, model } = await openScreen('PayCode', bill);
  const picture = () => screen.getByLabelText('收款码').props.source as unknown[];
  const first = picture();
  await press('修改金额');
  fill('请填写收款金额', '800');
  loseResponse('billing.billCodePay');
  await press('生成二维码');
  act(() => $goBack());
  await advanceTime(500);
  expect(screen.getByText('尚未生成二维码')).toBeOnTheScreen();
  expect(picture()).not.toEqual(first);
  await press('重新生成');
  expect(screen.getByText('¥800')).toBeOnTheScreen();
  expect(screen.queryByText('尚未生成二维码')).toBeNull();

  // The bill has been paid meanwhile, so no new code can be made.
  model.bills.change(bill.billId, { status: 'PAY_SUCCESS' });
  await press('重新生成', '确定');
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  // After another try, it still shows as paid.
  await press('重新生成', '确定');
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
});

test('a bill can be paid in parts, and each new code is for the rest', async () => {
  const { model, actOutside: outside } = await openScreen('PayCode', bill);
  const pay = () => outside('客户扫码付款', model.paymentCodes.all[0]!.id);
  await press('修改金额');
  fill('请填写收款金额', '2000');
  await press('生成二维码');
  pay();
  await press('修改金额');
  expect(openScreenNames()).toEqual(['Start', 'PayCode']);
  expect(screen.getByText('支付成功')).toBeOnTheScreen();
  expect(screen.getByText('¥2000')).toBeOnTheScreen();

  await press('修改金额');
  expect(screen.getByDisplayValue('1200.5')).toBeOnTheScreen();
  fill('请填写收款金额', '1200.51');
  await press('生成二维码');
  expect(screen.getByText('最大输入金额为1200.5')).toBeOnTheScreen();
  fill('请填写收款金额', '1000');
  await press('生成二维码');
  pay();
  for (const text of ['支付成功', '¥200.5']) {
    await press('重新生成', '确定');
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  pay();
  expect(model.bills.get(bill.billId).status).toBe('PAY_SUCCESS');
});

test('opening the screen for another bill shows nothing of the former one', async () => {
  await openScreen('PayCode', bill);
  act(() => $navigate('PayCode', { ...bill, billId: '610005', amount2Received: 700 }));
  await advanceTime(500);
  expect(screen.getByText('¥700')).toBeOnTheScreen();
  expect(screen.getByText('ZD610005')).toBeOnTheScreen();
});

test('no new code is made if the existing one fails to load', async () => {
  const { model, loseResponse } = await openScreen('PayCode', league);
  loseResponse('leagueOrder.customerOrderQCode');
  await reopen(league);
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  const [first] = model.paymentCodes.all;
  await press('刷新');
  expect(screen.getByText('¥5000')).toBeOnTheScreen();
  expect(model.paymentCodes.all).toEqual([first]);
});

test('changing a bill’s amount makes a single code, for no more than the amount due', async () => {
  const { model } = await openScreen('PayCode', bill);
  expect(screen.getByText('上海宏远建设工程有限公司')).toBeOnTheScreen();
  await press('修改金额');
  fill('请填写收款金额', '3200.51');
  await press('生成二维码');
  expect(screen.getByText('最大输入金额为3200.5')).toBeOnTheScreen();

  const first = model.paymentCodes.all[0]!;
  fill('请填写收款金额', '800');
  await press('生成二维码');
  expect(screen.getByText('¥800')).toBeOnTheScreen();
  expect(Number(model.paymentCodes.all[0]!.id) - Number(first.id)).toBe(1);
});

test.each([
  [{}, '您输入的收款金额超出银行额度', 0],
  [{ billId: '610005', intermediateMode: true, editabled: false }, '待支付', 1],
])('only an intermediary’s bill of 20,000 gets a code: %p, %s', async (mode, text, codes) => {
  const { model } = await openScreen('PayCode', { ...bill, ...mode, amount2Received: 20_000 });
  expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  expect(model.paymentCodes.all).toHaveLength(codes);
});

test('a code is shown even if the response to creating it was lost', async () => {
  const { loseResponse } = await openScreen('PayCode', order);
  fill('请填写收款金额', '1200');
  loseResponse('order.customerOrderSetQCode');
  await press('生成二维码');
  act(() => $goBack());
  await advanceTime(500);
  expect(screen.getByText('¥1200')).toBeOnTheScreen();
  expect(screen.queryByText('尚未生成二维码')).toBeNull();
});
