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
