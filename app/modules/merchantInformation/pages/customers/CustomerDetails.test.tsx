import { act, fireEvent, screen } from '@testing-library/react-native';
import { http } from '@/api/fetchFactory';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('a reassignment updates the BD in the details, and reloads only that customer’s row in the list', async () => {
  const { model } = await openScreen('CustomerList');
  const [first, second] = ['800001', '800002'].map(id => model.signers.get(model.customers.get(id).signerId));
  fireEvent.press(screen.getByText(first!.name));
  await advanceTime(500);
  const former = second!.name;
  first!.name = '沈知行';
  second!.name = '陆远';

  await press('更多操作', '转派', '刘海波 - 华东销售部', '确定');
  expect(model.customers.get('800001').salesBdId).toBe('1005');
  expect(screen.getAllByText('刘海波').length).toBeGreaterThan(0);

  act(() => $goBack());
  await advanceTime(500);
  expect(screen.getByText('沈知行')).toBeOnTheScreen();
  expect(screen.getByText(former)).toBeOnTheScreen();
});

test('the details close when a reassignment takes the customer out of the user’s region', async () => {
  await openScreen('CustomerList');
  act(() => $navigate('CustomerDetails', { id: '800001' }));
  await advanceTime(500);
  await press('更多操作', '转派', '孙丽娜 - 华南销售部', '确定');
  expect(openScreenNames()).toEqual(['Start', 'CustomerList']);
});

test('a customer can be reassigned without the user’s opportunities, and then stays open', async () => {
  const { model } = await openScreen('CustomerDetails', { id: '800001' });
  const own = model.opportunities.all.filter(
    ({ customerId, salesBdId }) => customerId === '800001' && salesBdId === '1001',
  );
  await press('更多操作', '转派', '孙丽娜 - 华南销售部', '同步转交该客户的线索、商机与订单', '确定');
  expect(model.customers.get('800001').salesBdId).toBe('1006');
  expect(new Set(own.map(({ salesBdId }) => salesBdId))).toEqual(new Set(['1001']));
  expect(openScreenNames()).toEqual(['Start', 'CustomerDetails']);
});

test('after a lost response, the row is reloaded, and its menu stays closed until then', async () => {
  const gateway = await openScreen('CustomerList');
  const openMenu = async () => {
    fireEvent.press(screen.getAllByRole('button', { name: '更多操作' })[1]!);
    await advanceTime(500);
  };
  await openMenu();
  await press('转派', '刘海波 - 华东销售部');
  gateway.loseResponse('customer.transfer');
  const answer = gateway.holdResponse('customer.listNew');
  gateway.model.signers.get(gateway.model.customers.all[0]!.signerId).name = '沈知行';
  await press('确定');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await openMenu();
  expect(screen.queryByRole('menuitem')).toBeNull();

  answer();
  await advanceTime();
  expect(screen.getByText('沈知行')).toBeOnTheScreen();
  await openMenu();
  expect(screen.getByRole('menuitem', { name: '编辑' })).toBeOnTheScreen();
});

test('a customer that hasn’t loaded yet offers no actions', async () => {
  const gateway = await openScreen('CustomerList');
  gateway.loseResponse('customer.detailsNew');
  act(() => $navigate('CustomerDetails', { id: '800001' }));
  await advanceTime(500);
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '编辑' })).toBeNull();
  await press('刷新');
  expect(screen.getByRole('button', { name: '编辑' })).toBeEnabled();

  // The same screen, opened for another customer.
  gateway.loseResponse('customer.detailsNew');
  act(() => $navigate('CustomerDetails', { id: '800002' }));
  await advanceTime(500);
  expect(screen.queryByText('KH800001')).toBeNull();
  expect(screen.queryByRole('button', { name: '编辑' })).toBeNull();
});

test('the question before deleting a project link stays open after a refusal, and closes after a lost response', async () => {
  const { model, loseResponse } = await openScreen('CustomerDetails', { id: '800001' });
  const question = () => screen.queryByText('确认删除该关联工程？');
  await press('工程', '删除');
  loseResponse('customer.deleteCustomerProjectRel');
  await press('确定');
  expect(question()).toBeNull();

  await press('删除');
  // A colleague has deleted the links meanwhile.
  for (const { id } of [...model.customerProjects.all]) model.customerProjects.remove(id);
  await press('确定');
  expect(question()).toBeOnTheScreen();
});

test('new clues and opportunities are prefilled with the customer and their contact person', async () => {
  const { model } = await openScreen('CustomerDetails', { id: '800001' });
  model.customers.change('800001', { contacts: '沈知行', phone: '13812345678' });
  const expectCustomer = () => {
    expect(screen.getByText('上海宏远建设工程有限公司')).toBeOnTheScreen();
    expect(screen.getByDisplayValue('沈知行')).toBeOnTheScreen();
    expect(screen.getByDisplayValue('13812345678')).toBeOnTheScreen();
  };
  await press('更多操作', '添加新线索');
  expectCustomer();
  act(() => $goBack());
  await advanceTime(500);
  await press('新建商机');
  expectCustomer();
});

test('a new contract is only refused if the server explicitly says that customer data is missing', async () => {
  await openScreen('CustomerDetails', { id: '800002' });
  const addContract = () => press('更多操作', '添加新合同');
  await addContract();
  expect(screen.getByText('请完善客户信息')).toBeOnTheScreen();

  http.interceptors.response.use(reply => {
    Object.assign((reply.data as { data: object }).data, { canCreateContract: null });
    return reply;
  });
  act(() => $navigate('CustomerDetails', { id: '800001' }));
  await advanceTime(500);
  http.interceptors.response.clear();
  await addContract();
  expect(openScreenNames()).toEqual(['Start', 'CustomerDetails', 'CustomerContractForm']);
});
