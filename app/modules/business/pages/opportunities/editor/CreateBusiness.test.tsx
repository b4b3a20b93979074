import { act, fireEvent, screen } from '@testing-library/react-native';
import type { EndpointName } from '@/api/endpoints';
import { http } from '@/api/fetchFactory';
import { TalkingPage } from '@/platform/TalkingPage';
import { openScreen, openScreens, pass } from '@tests/openScreen';

const press = async (text: string | RegExp) => {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await pass(1000);
};

/** Edits the first sample: machines with operators for a company that gets invoices with tax. */
async function edit(lost?: EndpointName) {
  const gateway = await openScreen('BusinessDetail', { id: '340001' });
  if (lost) gateway.lose(lost);
  act(() => $navigate('CreateBusiness', { id: '340001' }));
  await pass(500);
  return gateway;
}

test('with another invoice a device may have other tax rates to choose from; until then nothing is saved', async () => {
  await edit();
  const invoice = async (chosen: string) => {
    await press('增值税专票');
    await press(chosen);
  };
  await invoice('增值税专票');
  expect(screen.queryByText('设备税率发生变化，请重新确认')).toBeNull();
  await invoice('增值税普票');
  await press('更新');
  expect(screen.getAllByText('设备税率发生变化，请重新确认')[0]).toBeOnTheScreen();
  expect(openScreens()).toContain('CreateBusiness');
});

test('what the dispatcher has by now is updated there, also where nobody heard that it has arrived', async () => {
  const { granted } = await edit('business.commitEdit');
  await press('提交调度');
  expect(openScreens()).toContain('CreateBusiness');
  await press('提交调度');
  expect(granted).toContain('business.edit');
  expect(openScreens()).toEqual(['Start', 'BusinessDetail']);
});

test('the explanation of other works goes with them', async () => {
  const { model } = await edit();
  const switchOther = async (works: string) => {
    await press(works);
    fireEvent.press(screen.getByRole('menuitem', { name: '其他' }));
    await press('确定');
  };
  await switchOther('土方、桩基');
  fireEvent.changeText(screen.getByPlaceholderText('补充施工内容说明，50字以内'), '屋面检修');
  await switchOther('土方、桩基、其他');
  await press('更新');
  expect(openScreens()).toEqual(['Start', 'BusinessDetail']);
  expect(model.opportunities.get('340001').projectContent).toBeNull();
});

test('a device opens without the table of tax rates, and asks for it again', async () => {
  const gateway = await edit('business.getTaxRateList');
  await press('设备需求');
  gateway.lose('business.getTaxRateList');
  fireEvent.press(screen.getAllByRole('button', { name: '更多操作' }).at(-1)!);
  await pass(1000);
  await press('编辑');
  await press('9%');
  expect(screen.getAllByText('9%').length).toBeGreaterThan(1);
});

test('the sizes that nobody could tell are asked for when the device is opened, and with its category', async () => {
  const gateway = await edit();
  gateway.model.opportunities.get('340001').devices = [
    { ...gateway.model.opportunities.get('340001').devices[0]!, deviceParameters: [] },
  ];
  act(() => $goBack());
  await pass(500);
  act(() => $navigate('CreateBusiness', { id: '340001' }));
  await pass(500);
  await press('设备需求');
  const open = async () => {
    fireEvent.press(screen.getAllByRole('button', { name: '更多操作' }).at(-1)!);
    await pass(1000);
    await press('编辑');
  };
  await open();
  expect(screen.getByText('斗容量')).toBeOnTheScreen();
  act(() => $goBack());
  await pass(500);

  const loseSizes = () => gateway.lose('merchantCenter.device.deviceCategoryParamList');
  loseSizes();
  await open();
  loseSizes();
  for (const category of ['中型挖掘机', '挖掘机', '中型挖掘机']) await press(category);
  expect(screen.queryByText('斗容量')).toBeNull();
  fireEvent.press(screen.getAllByText('中型挖掘机')[0]!);
  await pass(1000);
  fireEvent.press(screen.getByRole('menuitem', { name: '中型挖掘机' }));
  await pass(1000);
  expect(screen.getByText('斗容量')).toBeOnTheScreen();
  await press('保存');
  expect(screen.getAllByText('整机重量信息未完善')[0]).toBeOnTheScreen();
});

test('who signs is asked for the customer that was chosen last; what is missing elsewhere is told meanwhile', async () => {
  const gateway = await openScreen('CreateBusiness');
  const choose = async (placeholder: string, customer: string) => {
    fireEvent.press(screen.getAllByText(placeholder)[0]!);
    await pass(1000);
    await press(customer);
  };
  const answer = gateway.hold('business.getSignSubjectList');
  await choose('请选择（创建必需）', '上海宏远建设工程有限公司');
  await press('创建');
  expect(screen.getAllByText('开票类型信息未完善')[0]).toBeOnTheScreen();
  await choose('上海宏远建设工程有限公司', '杨丽娟');
  answer();
  await pass(500);
  expect(screen.getByText('未签约')).toBeOnTheScreen();
});

test('the chosen company stays where the server refuses to say who signs there', async () => {
  const { model, hold } = await openScreen('CreateBusiness');
  await press(/^请选择（转租模式/);
  await press(/^栎帆/);
  const customer = model.customers.get('800001');
  const contracts = model.customerContracts.all.filter(({ customerId }) => customerId === customer.id);
  contracts.forEach(contract => (contract.status = 'WAIT_SIGN'));
  const answer = hold('business.getSignSubjectList');
  fireEvent.press(screen.getAllByText('请选择（创建必需）')[0]!);
  await pass(1000);
  await press('上海宏远建设工程有限公司');
  // By now the customer is somebody else's.
  customer.salesBdId = 'nobody';
  answer();
  await pass(500);
  expect(screen.getByText('未签约')).toBeOnTheScreen();
  expect(screen.getByText(/^栎帆/)).toBeOnTheScreen();
});

test('a lead that belongs to no customer lets the user choose one', async () => {
  await openScreen('CreateBusiness', { crmParams: { accountId: '', objectId: '7' } });
  fireEvent.press(screen.getAllByText('请选择（创建必需）')[0]!);
  await pass(1000);
  expect(openScreens()).toEqual(['Start', 'CreateBusiness', 'SelectListPage']);
});

test('a copy takes no lead of the outside CRM along', async () => {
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
    await pass(500);
    await press(isMoreOrder ? '创建' : '更新');
  }
  expect(leads).toEqual(['71', undefined]);
});

test('the rules of tax rates open over the device that is entered', async () => {
  await edit();
  await press('设备需求');
  await press('添加租赁设备');
  await press('查看详细规则');
  expect(screen.UNSAFE_getByType(TalkingPage).props.uri).toContain('/taxrate');
});
