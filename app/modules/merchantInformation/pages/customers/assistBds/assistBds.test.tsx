import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreens, pass } from '@tests/openScreen';

const press = async (text: string | RegExp) => {
  fireEvent.press(screen.getByText(text));
  await pass(1000);
};

test('up to five BDs assist, and a save that fails says so', async () => {
  const gateway = await openScreen('CustomerSetAssistBd', {
    customerId: '800001',
    salesBdId: '1001',
    cooperateBds: [{ id: '1005', realName: '刘海波' }],
  });
  await press('添加');
  expect(screen.getByText('还可选择 4 位客户BD')).toBeOnTheScreen();
  for (const name of ['孙丽娜', '周伟', '何俊', '高洁', '罗斌']) await press(new RegExp(name));
  expect(screen.getByText('协同BD数量已达上限!')).toBeOnTheScreen();
  await press('确认选择');
  expect(screen.getAllByRole('button', { name: /^删除/ })).toHaveLength(5);

  gateway.lose('customer.addCooperate');
  await press('保存');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await press('保存');
  expect(gateway.model.customers.get('800001').cooperateBdIds).toHaveLength(5);
  expect(openScreens()).toEqual(['Start']);
});

test('whoever was set a moment ago is not lost when the next one is set', async () => {
  const gateway = await openScreen('CustomerDetails', { id: '800002' });
  const openMenu = async () => {
    fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
    await pass(1000);
  };
  await openMenu();
  await press('设置协同BD');
  await press('添加');
  await press(/孙丽娜/);
  await press('确认选择');

  const answer = gateway.hold('customer.detailsNew');
  await press('保存');
  await openMenu();
  expect(screen.getByText('正在刷新，请稍后再试')).toBeOnTheScreen();
  answer();
  await pass(1000);
  await openMenu();
  await press('设置协同BD');
  expect(screen.getByText(/孙丽娜/)).toBeOnTheScreen();
});
