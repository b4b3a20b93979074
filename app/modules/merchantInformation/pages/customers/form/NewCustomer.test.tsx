import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import { phoneEncrypt } from '@/services/formats';
import type { Screens } from '@/services/screens';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { fill, press } from '@tests/press';

const ADDRESS = { provinceName: '上海市', provinceCode: 310000, address: '人民路8号', lat: 31, lng: 121 };

/** Fills in everything that a new personal customer needs, and saves. */
async function saveNewPerson(): Promise<void> {
  // Some keyboards add a space after a name.
  fill(/请输入签署人姓名/, '沈知行 ');
  fill(/请输入联系电话/, '13812345678');
  await press('请选择客户来源', '自主开发', '陌生拜访', '选择详细地址（签署需要）');
  const { onSelectChange } = navigationRef.getCurrentRoute()!.params as {
    onSelectChange: (place: object) => void;
  };
  act(() => {
    $goBack();
    onSelectChange(ADDRESS);
  });
  await press('提交');
}

test('a customer created from a selection list is selected at once, and the list closes as well', async () => {
  const chosen = jest.fn();
  const { model } = await openScreen('SelectListPage', {
    type: { ...SELECT_TYPE.customer, acceptNewCustomer: true },
    selectListener: chosen,
  });
  const taken = jest.fn();
  events.on('BUSINESS_NEW_CUSTOMER', taken);

  await press('更多操作', '新建个人客户');
  await saveNewPerson();

  const person = { id: model.customers.all[0]?.id, name: '沈知行', contacts: '沈知行', phone: '13812345678' };
  expect(taken).toHaveBeenCalledWith(expect.objectContaining(person));
  expect(chosen).toHaveBeenCalledWith(
    expect.objectContaining({ ...person, label: '沈知行', value: person.id }),
  );
  expect(openScreenNames()).toEqual(['Start']);
});

test('the form just closes if the new customer belongs to a region that the user can’t see', async () => {
  const { model } = await openScreen('CustomerList');
  act(() => $navigate('NewCustomer', { type: 'PERSONAL' }));
  await advanceTime(500);
  await press('陈志远', '华南大区', '孙丽娜', '确定');
  await saveNewPerson();
  expect(screen.getByText('新增成功')).toBeOnTheScreen();
  expect(model.customers.all[0]).toMatchObject({ salesBdId: '1006' });
  expect(openScreenNames()).toEqual(['Start', 'CustomerList']);
});

test('an unreadable picture of an identity card is removed, unless another one has replaced it meanwhile', async () => {
  URL.createObjectURL = file => `blob:${(file as File).name}`;
  const gateway = await openScreen('NewCustomer', { type: 'PERSONAL' });
  const card = (name: RegExp) => screen.queryByRole('button', { name });
  const pick = (type: string) =>
    pickFiles(screen.getByRole('button', { name: /^身份证人像面/ }), '从相册选择', [
      new File(['1'], '1.png', { type }),
    ]);

  const answer = gateway.holdResponse('common.thirdpartyIDCard');
  await pick('text/plain');
  fireEvent.press(card(/^删除身份证人像面/)!);
  await pick('image/png');
  answer();
  await advanceTime(500);
  expect(card(/^删除身份证人像面/)).toBeOnTheScreen();

  fireEvent.press(card(/^删除身份证人像面/)!);
  await pick('text/plain');
  expect(screen.getByText('身份证识别失败，请重新上传')).toBeOnTheScreen();
  expect(card(/^删除身份证人像面/)).toBeNull();
});

test('saving stops if the new identity card turns out to be unreadable, so the stored one is kept', async () => {
  URL.createObjectURL = file => `blob:${(file as File).name}`;
  const { holdResponse, model } = await openScreen('CustomerList');
  const stored = () => model.customers.get('800015').profile.idCardFront;
  const before = stored();
  expect(before).toHaveLength(1);
  act(() => $navigate('NewCustomer', { id: '800015', type: 'PERSONAL' }));
  await advanceTime(500);
  await press(/^删除身份证人像面/);
  const answer = holdResponse('common.thirdpartyIDCard');
  await pickFiles(screen.getByRole('button', { name: /^身份证人像面/ }), '从相册选择', [
    new File(['1'], '1.png', { type: 'text/plain' }),
  ]);
  await press('保存');
  answer();
  await advanceTime(500);
  expect(screen.getAllByText('身份证识别失败，请重新上传')).toHaveLength(2);
  expect(stored()).toEqual(before);

  await press('保存');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
  expect(stored()).toEqual([]);
});

test('an unreadable identity card doesn’t bring back a form that the user has left', async () => {
  URL.createObjectURL = file => `blob:${(file as File).name}`;
  const { holdResponse } = await openScreen('NewCustomer', { id: '800015', type: 'PERSONAL' });
  await press(/^删除身份证人像面/);
  const answer = holdResponse('common.thirdpartyIDCard');
  await pickFiles(screen.getByRole('button', { name: /^身份证人像面/ }), '从相册选择', [
    new File(['1'], '1.png', { type: 'text/plain' }),
  ]);
  await press('保存');
  act(() => $navigate('CustomerList'));
  await advanceTime(500);
  answer();
  await advanceTime(500);
  expect(openScreenNames()).toEqual(['Start', 'NewCustomer', 'CustomerList']);
});

test('choosing another enterprise updates every page of the form that shows it', async () => {
  await openScreen('NewCustomer', { type: 'ENTERPRISE' });
  await press('请选择所属企业（签署需要）');
  const { onSelect } = navigationRef.getCurrentRoute()!.params as { onSelect: (enterprise: object) => void };
  act(() => {
    onSelect({ id: '7', name: '新天地工程', unifiedSocialCreditCode: '91310000MA1K000001' });
    $goBack();
  });
  await advanceTime(500);
  expect(screen.getAllByText('新天地工程', { includeHiddenElements: true })).toHaveLength(3);
  expect(screen.getAllByText('91310000MA1K000001', { includeHiddenElements: true })).toHaveLength(2);
});

const typeIn = async (placeholder: RegExp, text: string) => {
  const input = screen.getByPlaceholderText(placeholder);
  fireEvent(input, 'focus');
  fireEvent.changeText(input, text);
  await advanceTime(1100);
  return input;
};

test('typing another name over a known signer clears the phone number that was filled in', async () => {
  const { model } = await openScreen('NewCustomer', { type: 'PERSONAL' });
  const known = model.signers.all.find(({ realNameAuth }) => realNameAuth !== 'VERIFIED')!;
  await typeIn(/请输入签署人姓名/, known.name);
  await press(`${known.name}，${phoneEncrypt(known.mobile)}`);
  expect(screen.getByDisplayValue(known.mobile)).toBeOnTheScreen();

  fireEvent(await typeIn(/请输入签署人姓名/, '沈知行'), 'blur');
  await advanceTime();
  expect(screen.getByDisplayValue('沈知行')).toBeOnTheScreen();
  expect(screen.queryByDisplayValue(known.mobile)).toBeNull();
});

test('a signer who is only known by name keeps that name when a phone number is entered', async () => {
  await openScreen('NewCustomer', { type: 'PERSONAL' });
  act(() => events.emit('signerSelect', { signerName: '沈知行' }));
  fireEvent(await typeIn(/请输入联系电话/, '13812345678'), 'blur');
  await advanceTime();
  expect(screen.getByDisplayValue('沈知行')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('13812345678')).toBeOnTheScreen();
});

test('saving over a colleague’s change restores the signer shown in the form, but keeps the new BD', async () => {
  const { model } = await openScreen('NewCustomer', { id: '800002', type: 'ENTERPRISE' });
  const signer = { ...model.signers.get('700002') };
  await typeIn(/如标志性建筑物/, '北门');
  model.customers.change('800002', { signerId: '700008', salesBdId: '1005' });
  await press('保存');
  expect(screen.getByText(/被更新：客户签署人、联系电话、身份证号码。/)).toBeOnTheScreen();
  await press('直接保存');
  expect(model.customers.get('800002')).toMatchObject({ signerId: '700002', salesBdId: '1005' });
  expect(model.signers.get('700002')).toEqual(signer);
});

test('choosing an enterprise without a credit code clears the former one’s code', async () => {
  await openScreen('NewCustomer', { type: 'ENTERPRISE' });
  const choose = async (enterprise: Enterprise) => {
    await press(screen.queryByText('新天地工程') ? '新天地工程' : '请选择所属企业（签署需要）');
    const { onSelect } = navigationRef.getCurrentRoute()!.params as Screens['EnterprisePicker'];
    act(() => {
      onSelect(enterprise);
      $goBack();
    });
    await advanceTime(500);
  };
  await choose({ id: '7', name: '新天地工程', unifiedSocialCreditCode: '91310000MA1K000001' });
  await choose({ id: '8', name: '宏远建设' });
  const shown = (text: string) => screen.queryAllByText(text, { includeHiddenElements: true });
  expect(shown('宏远建设')).toHaveLength(3);
  expect(shown('91310000MA1K000001')).toHaveLength(0);
  expect(shown('新天地工程')).toHaveLength(0);
});

test('changes in the company registry are filled in without overwriting what the user has typed', async () => {
  const gateway = await openScreen('CustomerList');
  const { customers, companies, enterprises } = gateway.model;
  const { id, enterpriseId } = customers.all.find(
    customer => enterprises.all.find(own => own.id === customer.enterpriseId)?.realNameAuth !== 'VERIFIED',
  )!;
  const { unifiedSocialCreditCode: code } = enterprises.get(enterpriseId);
  companies.change(companies.all.find(({ creditNo }) => creditNo === code)!.id, { operName: '欧阳新' });

  const answer = gateway.holdResponse('enterprise.checkUpdate');
  act(() => $navigate('NewCustomer', { id, enterpriseId, type: 'ENTERPRISE' }));
  await advanceTime(500);
  await typeIn(/如标志性建筑物/, '北门');
  answer();
  await advanceTime(500);
  expect(screen.getByText('欧阳新', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByDisplayValue('北门')).toBeOnTheScreen();
});

test('missing signer data of a verified customer can be added, and the form saves without a BD', async () => {
  const { model } = await openScreen('CustomerList');
  const { id, signerId, enterpriseId } = model.customers.get('800001');
  expect(model.enterprises.get(enterpriseId).realNameAuth).toBe('VERIFIED');
  const { mobile, idCardNumber } = model.signers.get(signerId);
  model.signers.change(signerId, { mobile: '', idCardNumber: '', realNameAuth: 'UN_VERIFIED' });
  model.customers.change(id, { salesBdId: '', cooperateBdIds: ['1001'] });

  act(() => $navigate('NewCustomer', { id, type: 'ENTERPRISE' }));
  await advanceTime(500);
  await press('保存');
  expect(screen.getAllByText('联系电话信息未完善').length).toBeGreaterThan(0);
  await typeIn(/请输入联系电话/, '139');
  expect(screen.queryByText(/，139\*{4}/)).toBeNull();
  fireEvent(await typeIn(/请输入联系电话/, mobile), 'blur');
  fireEvent(await typeIn(/请输入身份证号码/, idCardNumber!), 'blur');
  await press('保存');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
  expect(model.signers.get(signerId)).toMatchObject({ mobile, idCardNumber });
});

test('non-Chinese names are rejected for new signers, but accepted where the name can’t be changed any more', async () => {
  const { model } = await openScreen('NewCustomer', { type: 'PERSONAL' });
  await typeIn(/请输入签署人姓名/, '阿里木·买买提');
  await press('提交');
  expect(screen.getAllByText('客户签署人只能输入中文')).toHaveLength(2);

  model.signers.change(model.customers.get('800001').signerId, { name: '阿里木·买买提' });
  act(() => $navigate('NewCustomer', { id: '800001', type: 'ENTERPRISE' }));
  await advanceTime(500);
  await press('保存');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
});

test('after editing a customer for an order, going back leads to the opportunity', async () => {
  await openScreen('CustomerDetails', { id: '800001' });
  act(() => $navigate('BusinessDetail', { id: '340061' }));
  await advanceTime(500);
  act(() => $navigate('NewCustomer', { id: '800001', type: 'ENTERPRISE', source: 'order' }));
  await advanceTime(500);
  await press('保存');
  expect(openScreenNames()).toEqual(['Start', 'CustomerDetails', 'BusinessDetail', 'CustomerDetails']);
});

test('saving sends the signer’s authorization letter to the enterprise’s verification', async () => {
  URL.createObjectURL = () => 'blob:letter';
  const { model } = await openScreen('NewCustomer', { id: '800002', type: 'ENTERPRISE' });
  await press('法人人脸认证', '企业授权书：下载授权书完成盖章上传。');
  await pickFiles(screen.getByText('上传图片'), '从相册选择', [
    new File(['1'], '1.png', { type: 'image/png' }),
  ]);
  await press('保存');
  const { letterFileId } = model.enterprises.get('500002');
  expect(model.customers.get('800002').profile.authorizationLetter).toMatchObject([{ fileId: letterFileId }]);
});

test('choosing a bank branch fills in its bank and number, and reports the account’s branch to the server', async () => {
  const { model } = await openScreen('NewCustomer', { type: 'ENTERPRISE' });
  await press('收款信息', '选择开户行所在省市（签署需要）', '完成');
  await typeIn(/请输入企业对公账号/, '6222000011112222');
  await typeIn(/填写开户行支行全称/, '工商');
  await press('中国工商银行北京市东城支行');
  expect(screen.getByDisplayValue('中国工商银行')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('102110101018')).toBeOnTheScreen();
  expect(model.branchOfAccount.get('6222000011112222')).toMatchObject({ bankCode: '102110101018' });
});

test('a merchant can be registered as a customer, who can then be edited without losing data', async () => {
  const { model } = await openScreen('NewCustomerAssociatedMerchants', {
    id: '200007',
    property: 'PERSONAL',
  });
  await press('请选择跟进销售', '刘海波', '选择企业类型与规模', '民企');
  await press('选择客户主要建筑领域', '水利', '提交');
  expect(openScreenNames()).toEqual(['Start', 'CustomerDetails']);
  await press('编辑', '保存');
  expect(screen.getByText('编辑成功')).toBeOnTheScreen();
  expect(model.customers.all[0]).toMatchObject({
    signerId: model.merchants.get('200007').signerId,
    salesBdId: '1005',
    profile: { nature: 'PERSONAL', enterpriseType: 'PRIVATE', businessDomains: ['WATER'] },
  });
});
