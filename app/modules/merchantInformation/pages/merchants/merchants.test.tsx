import { act, fireEvent, screen } from '@testing-library/react-native';
import { http } from '@/api/fetchFactory';
import { navigationRef } from '@/navigation/NavigationService';
import { appShell } from '@/services/appShell';
import type { Screens } from '@/services/screens';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';

test.each(['PERSONAL', 'ENTERPRISE'] as const)(
  'a new merchant (%s) opens after saving, and is at the top of the list below',
  async property => {
    const { model } = await openScreen('MerchantList', undefined, '13800000002');
    act(() => $navigate('NewMerchant', { property }));
    await advanceTime(500);
    fill(/请输入签署人姓名/, '沈知行');
    fill(/请输入联系电话/, '13812345678');
    if (property === 'ENTERPRISE') {
      await press(/^请选择所属企业/);
      fill(/可搜索所属企业名称/, '宏远');
      await advanceTime(1000);
      await advanceTime();
      await press('上海宏远建设工程有限公司', '请选择认证方式', /^法人人脸认证/);
    }
    await press('请选择商户来源', '其他');
    fill(/请说明商户来源/, '展会');
    await press('选择详细地址');
    const { onSelectChange } = navigationRef.getCurrentRoute()!.params as Screens['AddressPickerPage'];
    act(() => {
      $goBack();
      onSelectChange?.(model.merchants.all[0]!.addr);
    });
    await press('提交');

    expect(openScreenNames()?.slice(-2)).toEqual(['MerchantList', 'MerchantDetails']);
    expect(model.merchants.all[0]).toMatchObject({
      merchantsBdId: '1002',
      profile: { tenantSource: 'OTHERS', tenantSourceMsg: '展会', logisticsCapability: 'SUPPORT' },
      ...(property === 'ENTERPRISE' && { enterpriseId: '500001' }),
    });
    expect(screen.getByText('展会')).toBeOnTheScreen();
    act(() => $goBack());
    await advanceTime(500);
    expect(screen.getByText('沈知行')).toBeOnTheScreen();
  },
);

test('a verified merchant’s signer is read-only, and the form saves without a BD', async () => {
  const { model } = await openScreen('MerchantList', undefined, '13800000002');
  const verified = model.merchants.all.find(
    ({ enterpriseId }) => enterpriseId && model.enterprises.get(enterpriseId).realNameAuth === 'VERIFIED',
  )!;
  verified.merchantsBdId = '';
  act(() => $navigate('NewMerchant', { id: verified.id, property: 'ENTERPRISE' }));
  await advanceTime(1000);
  expect(screen.getByText(model.signers.get(verified.signerId).name)).toBeOnTheScreen();
  await press('保存');
  expect(screen.getByText('保存成功！')).toBeOnTheScreen();
});

test('the details show the new BD after a reassignment', async () => {
  await openScreen('MerchantDetails', { id: '200001' }, '13800000002');
  const sent = recordRequests();
  await press('转派', '华南招商区', '吴桂芳', '确定');
  expect(sent.transfer).toEqual({
    tenantIds: ['200001'],
    merchantsBdId: '1008',
    merchantsBdName: '吴桂芳',
  });
  expect(screen.getByText('吴桂芳')).toBeOnTheScreen();
});

test('a new stock is saved for its warehouse; an impossible one is corrected before it is saved', async () => {
  const { model } = await openScreen('MerchantDetails', { id: '200001' }, '13800000002');
  const storageId = '210001';
  const { id } = model.deviceModels.all.find(({ counts }) => counts[0]?.storageId === storageId)!;
  model.deviceModels.change(id, { counts: [{ storageId, totalCount: 3, deviceCount: 2 }] });
  act(() => $push('MerchantDeviceInventoryPage'));
  await advanceTime(500);
  const change = async () => {
    fireEvent.press(screen.getAllByText('修改库存')[0]!);
    await advanceTime(1000);
  };
  await change();
  fireEvent.press(screen.getByLabelText('增加总台量'));
  await press('保存');
  expect(screen.getByText('共 4 台，闲置待租 2 台')).toBeOnTheScreen();
  const saved = [{ storageId, totalCount: 4, deviceCount: 2 }];
  expect(model.deviceModels.get(id).counts).toEqual(saved);

  await change();
  const free = screen.getByLabelText('闲置待租台量');
  fireEvent(free, 'focus');
  fireEvent.changeText(free, '12');
  await press('保存');
  expect(screen.getByText('闲置待租台量不能超过总台量')).toBeOnTheScreen();
  expect(model.deviceModels.get(id).counts).toEqual(saved);
  await press('保存');
  expect(screen.getByText('共 4 台，闲置待租 4 台')).toBeOnTheScreen();
});

test('the stock page keeps its merchant when a notification opens another merchant on top', async () => {
  await openScreen('MerchantDetails', { id: '200001' }, '13800000002');
  act(() => $push('MerchantDeviceInventoryPage'));
  await advanceTime(500);
  const asked = new Set<unknown>();
  http.interceptors.request.use(request => {
    if (request.url?.endsWith('inventories'))
      asked.add((request.params as { merchantId: string }).merchantId);
    return request;
  });
  act(() => appShell.interrupt('MerchantDetails', { id: '200002' }));
  await advanceTime(500);
  act(() => $goBack());
  await advanceTime(500);
  expect([...asked]).toEqual(['200001']);
});

test('a merchant’s machine opens the details that its timesheets share', async () => {
  const { model } = await openScreen('MerchantDetails', { id: '200004' }, '13800000002');
  await press('台班单');
  fireEvent.press(screen.getAllByRole('button', { name: '填写台班单' })[0]!);
  await advanceTime(500);
  const route = navigationRef.getRootState()!.routes.at(-1);
  const { workBaseInfoId } = route!.params as Screens['DeskScheduleDetails'];
  const { serialNumber, subletId } = model.serviceDevices.get(workBaseInfoId);
  expect(model.subletOrders.get(subletId).merchantId).toBe('200004');
  expect(screen.getByText(serialNumber)).toBeOnTheScreen();
});
