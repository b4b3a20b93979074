import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('a joint venture’s order can’t be created while the customer’s data is incomplete', async () => {
  const { model, loseResponse } = await openScreen('LeagueOrderDetails');
  const order = model.leagueOrders.all.find(
    ({ status, contractId }) => status === 'WAIT_START_SIGN' && contractId,
  )!;
  const { id, customerId, opportunityId: businessId } = order;
  order.contacts = { partyAContacts: '林小芳', partyAPhone: '13900001111' };
  order.authorizers = model.authorizers.all.filter(person => person.customerId === customerId);
  act(() => $replace('LeagueOrderCreate', { id, businessId, customerId, businessDetailStatus: 'APPROVED' }));
  await advanceTime(500);

  const signer = model.signers.get(model.customers.get(customerId).signerId);
  const { idCardNumber } = signer;
  signer.idCardNumber = '';
  await press('创建订单');
  expect(screen.getByText('客户信息不完整，请先完善客户信息，再创建订单')).toBeOnTheScreen();
  await press('取消');
  expect([openScreenNames(), order.status]).toEqual([['Start', 'LeagueOrderCreate'], 'WAIT_START_SIGN']);

  signer.idCardNumber = idCardNumber;
  loseResponse('leagueOrder.createOrder');
  await press('创建订单');
  expect(openScreenNames()).toEqual(['Start', 'LeagueOrderCreate']);
  // The server has created the order, only its response was lost.
  await press('创建订单');
  expect([openScreenNames(), order.status]).toEqual([['Start', 'LeagueOrderCreateSuccess'], 'WAIT_SIGN']);
});

test('if a new order fails to load, the page still says that it was created, and shows the error', async () => {
  const { model, loseResponse } = await openScreen('LeagueOrderDetails');
  loseResponse('leagueOrder.leagueOrderDetail');
  act(() => $replace('LeagueOrderCreateSuccess', { orderId: model.leagueOrders.all[0]!.id }));
  await advanceTime(500);
  expect(screen.getByText('创建成功')).toBeOnTheScreen();
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
});

test('changing an order saves the order from whose page the form was opened', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  await press('更多操作', '修改订单');
  fireEvent.changeText(screen.getByDisplayValue('13917310310'), '13900001111');
  await press('修改订单');
  expect(openScreenNames()).toEqual(['Start', 'OrderDetails']);
  expect(model.customerOrders.get('350002').contacts.partyAPhone).toBe('13900001111');
  expect(screen.getByText('13900001111')).toBeOnTheScreen();
});

test('a device is returned with its new price, unless one of its parameters is missing', async () => {
  const dataSource = {
    deviceCategoryId: ['1', '12'],
    deviceCategoryName: '挖掘机',
    deviceParameters: [{ deviceParamId: '7', deviceParamName: '吨位', unitName: '吨' }],
    num: 2,
    valuationWay: 'DAY',
    leasingModel: 'DRY_LEASE',
    unitPrice: 1000,
    taxUnitPrice: 1130,
    invoiceType: 'SPECIAL_INVOICE',
  };
  const onSuccess = jest.fn();
  await openScreen('OrderDeviceAdd', { dataSource, onSuccess });
  await press('保存');
  expect(screen.getAllByText('吨位信息未完善')[0]).toBeOnTheScreen();

  const deviceParameters = [{ ...dataSource.deviceParameters[0]!, deviceParamValue: 20 }];
  act(() => $replace('OrderDeviceAdd', { dataSource: { ...dataSource, deviceParameters }, onSuccess }));
  await advanceTime(500);
  fireEvent.changeText(screen.getByLabelText('不含税单价'), '900');
  await press('保存');
  expect(onSuccess.mock.calls).toEqual([
    [{ ...dataSource, deviceParameters, deviceCategoryId: '12', unitPrice: '900' }],
  ]);
});
