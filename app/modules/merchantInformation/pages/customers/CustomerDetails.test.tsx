import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreens, pass } from '@tests/openScreen';

const press = async (name: string, role: 'button' | 'menuitem' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await pass(1000);
};

test('a customer that is handed over shows its new BD here, and is brought up to date in the list', async () => {
  const { model } = await openScreen('CustomerList');
  const [first, second] = ['800001', '800002'].map(id => model.signers.get(model.customers.get(id).signerId));
  fireEvent.press(screen.getByText(first!.name));
  await pass(500);
  const former = second!.name;
  first!.name = '沈知行';
  second!.name = '陆远';

  fireEvent.press(screen.getAllByRole('button', { name: '更多操作' }).at(-1)!);
  await pass(1000);
  await press('转派', 'menuitem');
  await press('刘海波 - 华东销售部', 'menuitem');
  await press('确定');
  expect(model.customers.get('800001').salesBdId).toBe('1005');
  expect(screen.getAllByText('刘海波').length).toBeGreaterThan(0);

  act(() => $goBack());
  await pass(500);
  expect(screen.getByText('沈知行')).toBeOnTheScreen();
  expect(screen.getByText(former)).toBeOnTheScreen();
});

test('a customer that only another region sees from now on closes', async () => {
  await openScreen('CustomerList');
  act(() => $navigate('CustomerDetails', { id: '800001' }));
  await pass(500);
  fireEvent.press(screen.getAllByRole('button', { name: '更多操作' }).at(-1)!);
  await pass(1000);
  await press('转派', 'menuitem');
  await press('孙丽娜 - 华南销售部', 'menuitem');
  await press('确定');
  expect(openScreens()).toEqual(['Start', 'CustomerList']);
});

test('when the answer to a change was lost, the row is asked for again, and its menu waits for that', async () => {
  const gateway = await openScreen('CustomerList');
  const openMenu = async () => {
    fireEvent.press(screen.getAllByRole('button', { name: '更多操作' })[1]!);
    await pass(500);
  };
  await openMenu();
  await press('转派', 'menuitem');
  await press('刘海波 - 华东销售部', 'menuitem');
  gateway.lose('customer.transfer');
  const answer = gateway.hold('customer.listNew');
  gateway.model.signers.get(gateway.model.customers.all[0]!.signerId).name = '沈知行';
  await press('确定');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await openMenu();
  expect(screen.queryByRole('menuitem')).toBeNull();

  answer();
  await pass();
  expect(screen.getByText('沈知行')).toBeOnTheScreen();
  await openMenu();
  expect(screen.getByRole('menuitem', { name: '编辑' })).toBeOnTheScreen();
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
