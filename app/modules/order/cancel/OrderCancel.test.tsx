import { act, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

test('if the response to a cancellation is lost, a retry finds the order cancelled', async () => {
  const { model, loseResponse } = await openScreen('OrderCancel', { id: '350002', orderType: 'customer' });
  await press('请选择一级取消原因', '其他原因');
  expect(screen.queryByText('二级取消原因')).toBeNull();
  fill(/^请补充说明/, '客户改期');
  loseResponse('order.customerOrderCancel');
  await press('提交');
  expect(openScreenNames()).toEqual(['Start', 'OrderCancel']);
  expect(model.customerOrders.get('350002').status).toBe('CANCEL');
  await press('提交');
  expect(openScreenNames()).toEqual(['Start']);
  expect(screen.getByText('提交成功')).toBeOnTheScreen();
});

test.each([
  ['tenant', '13800000002', 'OrderDetails', ['请选择取消原因', '设备无法调拨']],
  [
    'league',
    '13800000001',
    'LeagueOrderDetails',
    ['请选择一级取消原因', '客户原因', '请选择二级取消原因', '工程延期'],
  ],
] as const)(
  'an unsigned %s order can be cancelled with a reason, which its page shows',
  async (side, mobile, details, choices) => {
    const { model } = await openScreen('Order', undefined, mobile);
    const order = model[`${side}Orders`].all.find(({ status }) => status === 'WAIT_SIGN')!;
    act(() => $navigate(details, { id: order.id, orderType: side }));
    await advanceTime(500);
    await press('更多操作', '取消订单', ...choices, '提交');
    const cancelReason = choices.at(-1)!;
    expect(order).toMatchObject({ status: 'CANCEL', cancelReason });
    expect(openScreenNames()).toEqual(['Start', 'Order', details]);
    expect(screen.getByText(cancelReason)).toBeOnTheScreen();
  },
);
