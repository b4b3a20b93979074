import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import type { Screens } from '@/services/screens';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

async function chooseEnterprise(): Promise<void> {
  await press(/^所属企业/);
  const { onSelect } = navigationRef.getCurrentRoute()!.params as Screens['EnterprisePicker'];
  act(() => {
    $goBack();
    onSelect({ id: '500002', name: '另一家企业' });
  });
  await advanceTime(500);
}

const chooseSigner = () =>
  act(() => events.emit('signerSelect', { id: '700002', signerName: '沈知行', signerPhone: '13812345678' }));

test.each([
  [
    'NewCustomer',
    { id: '800013', type: 'ENTERPRISE' },
    '13800000001',
    chooseEnterprise,
    /^所属企业已更换，银行账号、开票信息/,
  ],
  [
    'NewMerchant',
    { id: '200004', property: 'ENTERPRISE' },
    '13800000002',
    chooseEnterprise,
    /^所属企业已更换，银行账号、开票信息/,
  ],
  [
    'NewMerchant',
    { id: '200007', property: 'PERSONAL' },
    '13800000002',
    chooseSigner,
    /^签署人已更换，银行账号、开票信息/,
  ],
  [
    'NewCustomer',
    { id: '800015', type: 'PERSONAL' },
    '13800000001',
    chooseSigner,
    /^签署人已更换，开票信息、身份证照片/,
  ],
] as const)(
  'another company or person in %s %j isn’t saved with the former account by mistake',
  async (form, opened, mobile, choose, question) => {
    const { model } = await openScreen('CustomerList', undefined, mobile);
    // Those who have verified their identity can't be replaced.
    for (const party of [...model.enterprises.all, ...model.signers.all]) party.realNameAuth = 'UN_VERIFIED';
    act(() => $navigate(form, opened));
    await advanceTime(500);
    await choose();
    await press('保存');
    expect(screen.getByText(question)).toBeOnTheScreen();
    await press('去修改');
    expect(openScreenNames()?.at(-1)).toBe(form);
    expect(screen.getByText(/^仍是原(企业|签署人)的$/)).toBeOnTheScreen();
    await press('保存', '仍要保存');
    expect(openScreenNames()?.at(-1)).not.toBe(form);
  },
);

test('overwriting a colleague’s choice of another company isn’t taken for a change by the user', async () => {
  const { model } = await openScreen('NewCustomer', { id: '800013', type: 'ENTERPRISE' });
  const { enterpriseId } = model.customers.get('800013');
  fill(/如标志性建筑物/, '北门');
  model.customers.change('800013', { enterpriseId: '500002' });
  await press('保存', '直接保存');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
  expect(model.customers.get('800013')).toMatchObject({ enterpriseId });
});

test('a corrected identity number isn’t taken for another person', async () => {
  const { model } = await openScreen('CustomerList');
  const signer = model.signers.get(model.customers.get('800015').signerId);
  signer.realNameAuth = 'UN_VERIFIED';
  act(() => $navigate('NewCustomer', { id: '800015', type: 'PERSONAL' }));
  await advanceTime(500);
  fireEvent.changeText(screen.getByDisplayValue(signer.idCardNumber!), '110101199003074610');
  await press('保存');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
});

test('an account that is locked for want of its bank’s place isn’t saved for another company by mistake', async () => {
  const { model } = await openScreen('CustomerList');
  const { profile, enterpriseId } = model.customers.get('800013');
  model.enterprises.get(enterpriseId).realNameAuth = 'UN_VERIFIED';
  for (const key of ['ProvinceCode', 'ProvinceName', 'CityCode', 'CityName'] as const)
    profile[`invoiceBank${key}`] = undefined;
  act(() => $navigate('NewCustomer', { id: '800013', type: 'ENTERPRISE' }));
  await advanceTime(500);
  await chooseEnterprise();
  await press('保存');
  expect(screen.getByText(/^所属企业已更换，银行账号/)).toBeOnTheScreen();
});
