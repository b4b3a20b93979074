import { act, fireEvent, screen } from '@testing-library/react-native';
import { http } from '@/api/fetchFactory';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('a customer that is handed over shows its new BD here, and is brought up to date in the list', async () => {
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

test('a customer that only another region sees from now on closes', async () => {
  await openScreen('CustomerList');
  act(() => $navigate('CustomerDetails', { id: '800001' }));
  await advanceTime(500);
  await press('更多操作', '转派', '孙丽娜 - 华南销售部', '确定');
  expect(openScreenNames()).toEqual(['Start', 'CustomerList']);
});

test('whoever hands over a customer alone keeps what they had going with them', async () => {
  const { model } = await openScreen('CustomerDetails', { id: '800001' });
  const own = model.opportunities.all.filter(
    ({ customerId, salesBdId }) => customerId === '800001' && salesBdId === '1001',
  );
  await press('更多操作', '转派', '孙丽娜 - 华南销售部', '同步转交该客户的线索、商机与订单', '确定');
  expect(model.customers.get('800001').salesBdId).toBe('1006');
  expect(new Set(own.map(({ salesBdId }) => salesBdId))).toEqual(new Set(['1001']));
  expect(openScreenNames()).toEqual(['Start', 'CustomerDetails']);
});

test('when the answer to a change was lost, the row is asked for again, and its menu waits for that', async () => {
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

test('nothing can be done with a customer before it has loaded', async () => {
  const gateway = await openScreen('CustomerList');
  gateway.loseResponse('customer.detailsNew');
  act(() => $navigate('CustomerDetails', { id: '800001' }));
  await advanceTime(500);
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '编辑' })).toBeNull();
  await press('刷新');
  expect(screen.getByRole('button', { name: '编辑' })).toBeEnabled();

  // The same screen, asked for another customer.
  gateway.loseResponse('customer.detailsNew');
  act(() => $navigate('CustomerDetails', { id: '800002' }));
  await advanceTime(500);
  expect(screen.queryByText('KH800001')).toBeNull();
  expect(screen.queryByRole('button', { name: '编辑' })).toBeNull();
});

test('the question about deleting a link to a project stays after a no, and goes where no answer came', async () => {
  const { model, loseResponse } = await openScreen('CustomerDetails', { id: '800001' });
  const question = () => screen.queryByText('确认删除该关联工程？');
  await press('工程', '删除');
  loseResponse('customer.deleteCustomerProjectRel');
  await press('确定');
  expect(question()).toBeNull();

  await press('删除');
  // Somebody else was faster.
  for (const { id } of [...model.customerProjects.all]) model.customerProjects.remove(id);
  await press('确定');
  expect(question()).toBeOnTheScreen();
});

test('a clue and an opportunity begin with the customer, and with whom to talk to', async () => {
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

test('a contract is refused to a customer only where the server says that particulars are missing', async () => {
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
