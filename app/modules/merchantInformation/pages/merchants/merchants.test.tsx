import { act, fireEvent, screen } from '@testing-library/react-native';
import { http } from '@/api/fetchFactory';
import { navigationRef } from '@/navigation/NavigationService';
import { front } from '@/services/front';
import type { Screens } from '@/services/screens';
import { openScreen, openScreens, pass } from '@tests/openScreen';

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await pass(1000);
};

const write = async (placeholder: RegExp, text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
  await pass(1100);
};

test('a new merchant opens after the save and heads the list below', async () => {
  const { model } = await openScreen('MerchantList', undefined, '13800000002');
  act(() => $navigate('NewMerchant', { property: 'PERSONAL' }));
  await pass(500);
  await write(/请输入签署人姓名/, '沈知行');
  await write(/请输入联系电话/, '13812345678');
  await press('请选择商户来源');
  await press('其他');
  await write(/请说明商户来源/, '展会');
  await press('选择详细地址');
  const { onSelectChange } = navigationRef.getCurrentRoute()!.params as Screens['AddressPickerPage'];
  act(() => {
    $goBack();
    onSelectChange?.(model.merchants.all[0]!.addr);
  });
  await press('提交');

  expect(openScreens()?.slice(-2)).toEqual(['MerchantList', 'MerchantDetails']);
  expect(model.merchants.all[0]).toMatchObject({
    merchantsBdId: '1002',
    profile: { tenantSource: 'OTHERS', tenantSourceMsg: '展会', logisticsCapability: 'SUPPORT' },
  });
  expect(screen.getByText('展会')).toBeOnTheScreen();
  act(() => $goBack());
  await pass(500);
  expect(screen.getByText('沈知行')).toBeOnTheScreen();
});

test('who signs for a verified merchant can only be read, and a missing BD keeps nobody from saving', async () => {
  const { model } = await openScreen('MerchantList', undefined, '13800000002');
  const verified = model.merchants.all.find(
    ({ enterpriseId }) => enterpriseId && model.enterprises.get(enterpriseId).realNameAuth === 'VERIFIED',
  )!;
  verified.merchantsBdId = '';
  act(() => $navigate('NewMerchant', { id: verified.id, property: 'ENTERPRISE' }));
  await pass(1000);
  expect(screen.getByText(model.signers.get(verified.signerId).name)).toBeOnTheScreen();
  await press('保存');
  expect(screen.getByText('保存成功！')).toBeOnTheScreen();
});

test('the stock of a merchant stays theirs when a notification has opened another one above', async () => {
  await openScreen('MerchantDetails', { id: '200001' }, '13800000002');
  act(() => $push('MerchantDeviceInventoryPage'));
  await pass(500);
  const asked = new Set<unknown>();
  http.interceptors.request.use(request => {
    if (request.url?.endsWith('inventories'))
      asked.add((request.params as { merchantId: string }).merchantId);
    return request;
  });
  act(() => front.interrupt('MerchantDetails', { id: '200002' }));
  await pass(500);
  act(() => $goBack());
  await pass(500);
  expect([...asked]).toEqual(['200001']);
});
