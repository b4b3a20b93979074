import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('up to five assisting BDs can be chosen, and saving can be retried after a failure', async () => {
  const gateway = await openScreen('CustomerSetAssistBd', {
    customerId: '800001',
    salesBdId: '1001',
    cooperateBds: [{ id: '1005', realName: '刘海波' }],
  });
  gateway.model.customers.get('800001').cooperateBdIds = ['1005'];
  await press('添加');
  expect(screen.getByText('还可选择 4 位客户BD')).toBeOnTheScreen();
  await press(/孙丽娜/, /周伟/, /何俊/, /高洁/, /罗斌/);
  expect(screen.getByText('协同BD数量已达上限!')).toBeOnTheScreen();
  await press('确认选择');
  expect(screen.getAllByRole('button', { name: /^删除/ })).toHaveLength(5);

  gateway.loseResponse('customer.addCooperate');
  await press('保存');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await press('保存');
  expect(gateway.model.customers.get('800001').cooperateBdIds).toHaveLength(5);
  expect(openScreenNames()).toEqual(['Start']);
});

test('BDs added by a colleague meanwhile are kept, and a list that gets too long has to be checked first', async () => {
  const gateway = await openScreen('CustomerSetAssistBd', {
    customerId: '800001',
    salesBdId: '1001',
    cooperateBds: [{ id: '1005', realName: '刘海波' }],
  });
  const customer = gateway.model.customers.get('800001');
  const add = async (...names: string[]) => {
    await press('添加');
    for (const name of names) await press(new RegExp(name));
    await press('确认选择', '保存');
  };
  customer.cooperateBdIds = ['1005', '1006', '1007'];
  await add('何俊', '高洁', '罗斌');
  expect(screen.getByText('协同BD刚有变化，请核对后再保存')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: '删除刘海波' }));
  await press('保存');
  expect(customer.cooperateBdIds).toEqual(['1011', '1012', '1013', '1006', '1007']);
});

test('actions wait until the details are reloaded, so that a BD added just before isn’t lost', async () => {
  const gateway = await openScreen('CustomerDetails', { id: '800002' });
  await press('更多操作', '设置协同BD', '添加', /孙丽娜/, '确认选择');

  const save = gateway.holdResponse('customer.addCooperate');
  await press('保存');
  const answer = gateway.holdResponse('customer.detailsNew');
  save();
  await advanceTime(1000);
  await press('更多操作');
  expect(screen.getByText('正在刷新，请稍后再试')).toBeOnTheScreen();
  answer();
  await advanceTime(1000);
  await press('更多操作', '设置协同BD');
  expect(screen.getByText(/孙丽娜/)).toBeOnTheScreen();
});
