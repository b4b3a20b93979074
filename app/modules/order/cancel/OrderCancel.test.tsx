import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreens, pass } from '@tests/openScreen';

const press = async (text: string) => {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await pass(1000);
};

test('an order whose cancelling got no answer is found cancelled at the next try', async () => {
  const { model, lose } = await openScreen('OrderCancel', { id: '350002', orderType: 'customer' });
  await press('请选择一级取消原因');
  await press('其他原因');
  expect(screen.queryByText('二级取消原因')).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText(/^请补充说明/), '客户改期');
  lose('order.customerOrderCancel');
  await press('提交');
  expect(openScreens()).toEqual(['Start', 'OrderCancel']);
  expect(model.customerOrders.get('350002').status).toBe('CANCEL');
  await press('提交');
  expect(openScreens()).toEqual(['Start']);
  expect(screen.getByText('提交成功')).toBeOnTheScreen();
});
