import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Screens } from '@/services/screens';
import { openScreen, pass } from '@tests/openScreen';

const press = async (name: string, role: 'button' | 'menuitem' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await pass(1000);
};

test('a customer that is handed over shows its new BD here and in the list', async () => {
  const setItem = jest.fn();
  const flatListRef = { setItem } as unknown as Screens['CustomerDetails']['flatListRef'];
  const { model } = await openScreen('CustomerDetails', { id: '800001', index: 3, flatListRef });
  await press('更多操作');
  await press('转派', 'menuitem');
  await press('刘海波 - 华东销售部', 'menuitem');
  await press('确定');
  expect(model.customers.get('800001').salesBdId).toBe('1005');
  expect(screen.getAllByText('刘海波').length).toBeGreaterThan(0);
  expect(setItem).toHaveBeenCalledWith(3, expect.objectContaining({ salesBdName: '刘海波' }));
});

test('nothing can be done with a customer before it has loaded', async () => {
  const gateway = await openScreen('CustomerList');
  gateway.lose('customer.detailsNew');
  act(() => $navigate('CustomerDetails', { id: '800001' }));
  await pass(500);
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '编辑' })).toBeNull();
  await press('刷新');
  expect(screen.getByRole('button', { name: '编辑' })).toBeEnabled();

  // The same screen, asked for another customer.
  gateway.lose('customer.detailsNew');
  act(() => $navigate('CustomerDetails', { id: '800002' }));
  await pass(500);
  expect(screen.queryByText('KH800001')).toBeNull();
  expect(screen.queryByRole('button', { name: '编辑' })).toBeNull();
});
