import { act, fireEvent, screen } from '@testing-library/react-native';
import type { EndpointName } from '@/api/endpoints';
import { http } from '@/api/fetchFactory';
import { MessagingPage } from '@/platform/MessagingPage';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { tentativeTotal } from './tentativeTotal';

/** Opens the first sample for editing: machines with operators, for a company that gets 增值税专票. */
async function edit(lost?: EndpointName) {
  const gateway = await openScreen('BusinessDetail', { id: '340001' });
  if (lost) gateway.loseResponse(lost);
  act(() => $navigate('CreateBusiness', { id: '340001' }));
  await advanceTime(500);
  return gateway;
}

test('after a change of the invoice type, nothing is saved until the tax rates have been chosen again', async () => {
  await edit();
  const invoice = (chosen: string) => press('增值税专票', chosen);
  await invoice('增值税专票');
  expect(screen.queryByText('设备税率发生变化，请重新确认')).toBeNull();
  await invoice('增值税普票');
  await press('更新');
  expect(screen.getAllByText('设备税率发生变化，请重新确认')[0]).toBeOnTheScreen();
  expect(openScreenNames()).toContain('CreateBusiness');
});

test('if the response to 提交调度 is lost, a retry updates the opportunity that the dispatcher already has', async () => {
  const { successfulRequests } = await edit('business.commitEdit');
  await press('提交调度');
  expect(openScreenNames()).toContain('CreateBusiness');
  await press('提交调度');
  expect(successfulRequests).toContain('business.edit');
  expect(openScreenNames()).toEqual(['Start', 'BusinessDetail']);
});

test('再来一单 submits a copy to the dispatcher, and leaves the original unchanged', async () => {
  const { model } = await openScreen('BusinessDetail', { id: '340002' });
  const former = { ...model.opportunities.get('340002') };
  await press('更多操作', '再来一单', '提交调度');
  const [added] = model.opportunities.all;
  expect(added).toMatchObject({ statusCode: 'WAIT_SCHEDULE', customerId: former.customerId });
  expect(added?.devices).toHaveLength(former.devices.length);
  expect(model.opportunities.get('340002')).toEqual(former);
  expect(openScreenNames()).toEqual(['Start', 'BusinessDetail', 'BusinessDetail']);
  expect(screen.getAllByText(`SJ${added?.id}`).length).toBeGreaterThan(0);
});

test('是否需转企业订单 is required for a personal customer, and 否 counts as an answer', async () => {
  const { model } = await openScreen('CreateBusiness', { id: '340022' });
  await press('提交调度');
  expect(screen.getAllByText('是否需转企业订单信息未完善')[0]).toBeOnTheScreen();
  await press('否', '提交调度');
  const sent = { needTransferEnterpriseOrder: false, statusCode: 'WAIT_SCHEDULE' };
  expect(model.opportunities.get('340022')).toMatchObject(sent);
});

test('removing 其他 from the works also removes its explanation', async () => {
  const { model } = await edit();
  const switchOther = async (works: string) => {
    await press(works);
    fireEvent.press(screen.getByRole('menuitem', { name: '其他' }));
    await press('确定');
  };
  await switchOther('土方、桩基');
  fill('补充施工内容说明，50字以内', '屋面检修');
  await switchOther('土方、桩基、其他');
  await press('更新');
  expect(openScreenNames()).toEqual(['Start', 'BusinessDetail']);
  expect(model.opportunities.get('340001').projectContent).toBeNull();
});

test('a device can be edited if the tax rates have failed to load; its picker loads them again', async () => {
  const gateway = await edit('business.getTaxRateList');
  await press('设备需求');
  gateway.loseResponse('business.getTaxRateList');
  await press('更多操作', '编辑', '9%');
  expect(screen.getAllByText('9%').length).toBeGreaterThan(1);
});

test('the prices of a day and a shift follow the monthly rent, but not below what was agreed', async () => {
  await edit();
  await press('设备需求', '更多操作', '编辑');
  const enter = (title: string, ...texts: string[]) => {
    const input = screen.getByLabelText(title);
    for (const text of texts) fireEvent.changeText(input, text);
    fireEvent(input, 'blur');
  };
  const shift = screen.getByLabelText('台班单价');
  enter('月租单价', '325000');
  expect(shift).toHaveDisplayValue('10833.33');
  // It is refused only because the rent is wrong.
  enter('台班单价', '1800');
  expect(shift).toHaveDisplayValue('10833.33');
  enter('月租单价', '.', '35000');
  expect(shift).toHaveDisplayValue('1800');
  enter('台班单价', '');
  enter('月租单价', '360000', '36000');
  expect(shift).toHaveDisplayValue('1200.00');
  await press('干租');
  expect(screen.getByLabelText('日租单价')).toHaveDisplayValue('1200.00');
});

test('the minimum amount follows the prices, unless another one was agreed', async () => {
  await edit();
  await press('设备需求', '更多操作', '编辑');
  const enter = (title: string, text: string) => fireEvent.changeText(screen.getByLabelText(title), text);
  enter('单台保底金额', '1067');
  enter('月租单价', '36000');
  expect(screen.getByLabelText('单台保底金额')).toHaveDisplayValue('1200');
  enter('单台保底金额', '36000');
  await press('保存', '更多操作', '编辑');
  enter('台班单价', '1600');
  expect(screen.getByLabelText('单台保底金额')).toHaveDisplayValue('36000');
});

test('the price of a day has to be entered if only that of a shift was agreed', async () => {
  await edit();
  await press('设备需求', '更多操作', '编辑');
  fireEvent.changeText(screen.getByLabelText('月租单价'), '36000');
  await press('干租');
  expect(screen.getByLabelText('日租单价')).toHaveDisplayValue('');
});

test('missing parameters are loaded when a device is opened, or when its category is chosen again', async () => {
  const gateway = await edit();
  gateway.model.opportunities.get('340001').devices = [
    { ...gateway.model.opportunities.get('340001').devices[0]!, deviceParameters: [] },
  ];
  act(() => $goBack());
  await advanceTime(500);
  act(() => $navigate('CreateBusiness', { id: '340001' }));
  await advanceTime(500);
  await press('设备需求');
  const open = () => press('更多操作', '编辑');
  await open();
  expect(screen.getByText('斗容量')).toBeOnTheScreen();
  act(() => $goBack());
  await advanceTime(500);

  const loseSizes = () => gateway.loseResponse('merchantCenter.device.deviceCategoryParamList');
  loseSizes();
  await open();
  loseSizes();
  await press('中型挖掘机', '挖掘机', '中型挖掘机');
  expect(screen.queryByText('斗容量')).toBeNull();
  await press('中型挖掘机', '中型挖掘机');
  expect(screen.getByText('斗容量')).toBeOnTheScreen();
  await press('保存');
  expect(screen.getAllByText('整机重量信息未完善')[0]).toBeOnTheScreen();
});

test('choosing the same category keeps the parameters; another one can be saved, even after a lost response', async () => {
  const { loseResponse } = await edit();
  await press('设备需求', '更多操作', '编辑', '中型挖掘机', '挖掘机', '中型挖掘机');
  const size = (name: string) => screen.getByLabelText(name);
  expect(size('斗容量')).toHaveDisplayValue('0.9');
  await press('中型挖掘机', '小型挖掘机');
  fireEvent.changeText(size('整机重量'), '6');
  fireEvent.changeText(size('斗容量'), '0.2');
  await press('保存');
  loseResponse('business.edit');
  await press('更新', '更新');
  expect(openScreenNames()).toEqual(['Start', 'BusinessDetail']);
});

test('the signer shown is that of the customer chosen last; other missing fields are reported while it loads', async () => {
  const gateway = await openScreen('CreateBusiness');
  const choose = async (placeholder: string, customer: string) => {
    fireEvent.press(screen.getAllByText(placeholder)[0]!);
    await advanceTime(1000);
    await press(customer);
  };
  const answer = gateway.holdResponse('business.getSignSubjectList');
  await choose('请选择（创建必需）', '上海宏远建设工程有限公司');
  await press('创建');
  expect(screen.getAllByText('开票类型信息未完善')[0]).toBeOnTheScreen();
  await choose('上海宏远建设工程有限公司', '杨丽娟');
  answer();
  await advanceTime(500);
  expect(screen.getByText('未签约')).toBeOnTheScreen();
});

test('a save that waits for the customer’s company fails if that changes the prices', async () => {
  const { model, holdResponse } = await openScreen('BusinessDetail', { id: '340001' });
  model.customerContracts.all.find(({ customerId }) => customerId === '800009')!.subjectId = '9002';
  model.opportunities.get('340001').settlementInvoiceTerms.invoiceType = 'ORDINARY_INVOICE';
  act(() => $navigate('CreateBusiness', { id: '340001' }));
  await advanceTime(500);
  const answer = holdResponse('business.getSignSubjectList');
  await press('上海宏远建设工程有限公司', '客户编码：KH800009', '更新');
  answer();
  await advanceTime(1000);
  expect(openScreenNames()).toContain('CreateBusiness');
  await press('更新');
  expect(openScreenNames()).toEqual(['Start', 'BusinessDetail']);
});

test('the chosen company stays if the server refuses to return the signer', async () => {
  const { model, holdResponse } = await openScreen('CreateBusiness');
  await press(/^请选择（转租模式/, /^栎帆/);
  const customer = model.customers.get('800001');
  const contracts = model.customerContracts.all.filter(({ customerId }) => customerId === customer.id);
  contracts.forEach(contract => (contract.status = 'WAIT_SIGN'));
  const answer = holdResponse('business.getSignSubjectList');
  fireEvent.press(screen.getAllByText('请选择（创建必需）')[0]!);
  await advanceTime(1000);
  await press('上海宏远建设工程有限公司');
  // The customer now belongs to another BD, so the server refuses requests about them.
  customer.salesBdId = 'nobody';
  answer();
  await advanceTime(500);
  expect(screen.getByText('未签约')).toBeOnTheScreen();
  expect(screen.getByText(/^栎帆/)).toBeOnTheScreen();
});

test('a company that is removed from a draft is also removed on the server', async () => {
  await edit();
  fireEvent.press(screen.getByLabelText('清除选择平台主体'));
  await press('更新');
  expect(openScreenNames()).toEqual(['Start', 'BusinessDetail']);
  expect(screen.queryByText(/^栎帆/)).toBeNull();
});

test('if a CRM lead has no customer, the user can choose one', async () => {
  await openScreen('CreateBusiness', { crmParams: { accountId: '', objectId: '7' } });
  fireEvent.press(screen.getAllByText('请选择（创建必需）')[0]!);
  await advanceTime(1000);
  expect(openScreenNames()).toEqual(['Start', 'CreateBusiness', 'SelectListPage']);
});

test('a copy of an opportunity isn’t linked to the CRM lead of the original', async () => {
  const { model } = await openScreen('BusinessDetail', { id: '340001' });
  Object.assign(model.opportunities.get('340001'), { didudaLeadId: '71' });
  const leads: unknown[] = [];
  http.interceptors.request.use(request => {
    const form = request.data as { devices?: object; didudaLeadId?: string } | undefined;
    if (form?.devices) leads.push(form.didudaLeadId);
    return request;
  });
  for (const isMoreOrder of [false, true]) {
    act(() => $navigate('CreateBusiness', { id: '340001', isMoreOrder }));
    await advanceTime(500);
    await press(isMoreOrder ? '创建' : '更新');
  }
  expect(leads).toEqual(['71', undefined]);
});

test('the tax rules open on top of the device form', async () => {
  await edit();
  await press('设备需求', '添加租赁设备', '查看详细规则');
  expect(screen.UNSAFE_getByType(MessagingPage).props.uri).toContain('/taxrate');
});

test('if the parameters fail to load, saving a device first reports that, and works without them when repeated', async () => {
  const { loseResponse, model } = await openScreen('BusinessList');
  const [line] = model.opportunities.get('340002').devices;
  const deviceCategory = { value: line!.deviceCategoryId!, label: line!.deviceCategoryName };
  const onSuccess = jest.fn();
  const loseSizes = () => loseResponse('merchantCenter.device.deviceCategoryParamList');
  loseSizes();
  act(() =>
    $navigate('BusinessDeviceAdd', {
      dataSource: { ...line, deviceCategory, deviceParameters: [] },
      otherDevices: [],
      getTaxRateOptionsForLeasingModel: () => null,
      onSuccess,
    }),
  );
  await advanceTime();
  await press('保存');

  // Choosing the category again reloads the parameters, and that fails as well.
  loseSizes();
  await press(/^设备品类/, '高空作业平台', '剪叉式平台');
  loseSizes();
  await press('保存');
  expect(onSuccess).not.toHaveBeenCalled();
  loseSizes();
  await press('保存');
  expect(onSuccess).toHaveBeenCalledWith(expect.objectContaining({ deviceParameters: [] }));
});

const changeLastDevice = (way: string) => press('设备需求', '更多操作', way);

test('the payment due on the day of entry changes with the payment at signing, the costs and the devices', async () => {
  const { model } = await openScreen('CreateBusiness', { id: '340002' });
  const stored = () => model.opportunities.get('340002');
  const total = tentativeTotal(stored().devices, stored().costs);
  await press('其他条款', '全额预付', '设备到场前付款');
  fireEvent.changeText(screen.getByLabelText('签约当天支付'), '1000');
  await advanceTime(500);
  // The amount is shown in its field, and in the clause for the contract.
  expect(screen.getAllByText(String(total - 1000))).toHaveLength(2);

  await press('费用分担', '添加风险费用项', '设备保险费', '确定', '客户');
  fireEvent.changeText(screen.getAllByLabelText('金额').at(-1)!, '500');
  await press('其他条款');
  expect(screen.getAllByText(String(total - 500))).toHaveLength(2);

  await changeLastDevice('删除');
  await press('更新调度');
  const { devices, costs, settlementInvoiceTerms } = stored();
  expect(settlementInvoiceTerms).toMatchObject({
    contractSigningPay: '1000',
    deviceEnterAfterPay: tentativeTotal(devices, costs) - 1000,
  });
  expect(costs.at(-1)).toMatchObject({ costName: '设备保险费', undertakeObject: 'PARTY_B', money: '500' });
});

test('costs are added in the order in which they were chosen, and no cost can be added twice', async () => {
  await openScreen('CreateBusiness', { id: '340002' });
  await press('费用分担');
  const add = (...costs: string[]) => press('添加风险费用项', ...costs, '确定');
  await add('夜间照明费', '设备保险费');
  expect(screen.queryByText('不能重复添加')).toBeNull();
  await add('夜间照明费');
  expect(screen.getByText('不能重复添加')).toBeOnTheScreen();
  await add('吊装费');
  const added = screen.getAllByText(/^(设备保险|夜间照明|吊装)费$/);
  expect(added.map(({ props }) => (props as { children: string }).children)).toEqual([
    '夜间照明费',
    '设备保险费',
    '吊装费',
  ]);
});

test('the hidden amount of a cost that we bear is checked; costs without a catalog entry can be deleted', async () => {
  const { model } = await openScreen('BusinessDetail', { id: '340001' });
  const opportunity = model.opportunities.get('340001');
  opportunity.costs = [{ costName: '协调费', undertakeObject: 'PARTY_B', money: 300, priceStatus: 'NEED' }];
  act(() => $navigate('CreateBusiness', { id: '340001' }));
  await advanceTime(500);
  await press('费用分担');
  fireEvent.changeText(screen.getByLabelText('金额'), '0.333');
  await press('平台', '更新');
  expect(screen.getAllByText('费用金额最多保留2位小数')[0]).toBeOnTheScreen();
  await press('删除', '更新');
  expect(model.opportunities.get('340001').costs).toEqual([]);
});

test('三免两减半 applies to all devices with the same category and parameters, or to none of them', async () => {
  const { model } = await openScreen('BusinessList');
  const [lift, crane] = model.opportunities.get('340002').devices;
  const taller = { deviceParameters: [{ ...lift!.deviceParameters![0]!, deviceParamValue: '18' }] };
  Object.assign(model.opportunities.get('340002'), { devices: [{ ...lift, ...taller }, crane, lift, lift] });
  act(() => $navigate('CreateBusiness', { id: '340002' }));
  await advanceTime(500);
  await changeLastDevice('编辑');
  await press(/^【三免两减半】/, '保存');
  expect(
    screen.getByText(/^未选择三免两减半优惠，所有【12米 剪叉式平台】都将不提供此优惠/),
  ).toBeOnTheScreen();
  await press('确认并保存', '更新调度');
  const { devices } = model.opportunities.get('340002');
  expect(devices.map(device => !!device.threeOrTwoPreferentialPolicy)).toEqual([true, false, false, false]);
});
