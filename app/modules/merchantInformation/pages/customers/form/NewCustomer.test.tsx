import { act, fireEvent, screen } from '@testing-library/react-native';
import { SELECT_TYPE } from '@/form/SELECT_TYPE';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';

const ADDRESS = { provinceName: '上海市', provinceCode: 310000, address: '人民路8号', lat: 31, lng: 121 };

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await pass(1000);
};

test('a business form that asked for a new customer gets them, and both screens that led there close', async () => {
  const chosen = jest.fn();
  const { model } = await openScreen('SelectListPage', {
    type: { ...SELECT_TYPE.customer, acceptNewCustomer: true },
    selectListener: chosen,
  });
  const taken = jest.fn();
  events.on('BUSINESS_NEW_CUSTOMER', taken);

  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  await pass(1000);
  await press('新建个人客户');
  fireEvent.changeText(screen.getByPlaceholderText(/请输入签署人姓名/), '沈知行');
  fireEvent.changeText(screen.getByPlaceholderText(/请输入联系电话/), '13812345678');
  await press('请选择客户来源');
  await press('自主开发');
  await press('陌生拜访');
  await press('选择详细地址（签署需要）');
  const { onSelectChange } = navigationRef.getCurrentRoute()!.params as {
    onSelectChange: (place: object) => void;
  };
  act(() => {
    $goBack();
    onSelectChange(ADDRESS);
  });
  await press('提交');

  const person = { id: model.customers.all[0]?.id, name: '沈知行', contacts: '沈知行', phone: '13812345678' };
  expect(taken).toHaveBeenCalledWith(expect.objectContaining(person));
  expect(chosen).toHaveBeenCalledWith(
    expect.objectContaining({ ...person, label: '沈知行', value: person.id }),
  );
  expect(openScreens()).toEqual(['Start']);
});

test('a card that the server cannot read is taken out again, one that has taken its place is not', async () => {
  URL.createObjectURL = file => `blob:${(file as File).name}`;
  const gateway = await openScreen('NewCustomer', { type: 'PERSONAL' });
  const card = (name: RegExp) => screen.queryByRole('button', { name });
  const pick = (type: string) =>
    pickFiles(screen.getByRole('button', { name: /^身份证人像面/ }), '从相册选择', [
      new File(['1'], '1.png', { type }),
    ]);

  const answer = gateway.hold('common.thirdpartyIDCard');
  await pick('text/plain');
  fireEvent.press(card(/^删除身份证人像面/)!);
  await pick('image/png');
  answer();
  await pass(500);
  expect(card(/^删除身份证人像面/)).toBeOnTheScreen();

  fireEvent.press(card(/^删除身份证人像面/)!);
  await pick('text/plain');
  expect(screen.getByText('身份证识别失败，请重新上传')).toBeOnTheScreen();
  expect(card(/^删除身份证人像面/)).toBeNull();
});

test('another enterprise is named on every page that shows it', async () => {
  await openScreen('NewCustomer', { type: 'ENTERPRISE' });
  await press('请选择所属企业（签署需要）');
  const { onSelect } = navigationRef.getCurrentRoute()!.params as { onSelect: (enterprise: object) => void };
  act(() => {
    onSelect({ id: '7', name: '新天地工程', unifiedSocialCreditCode: '91310000MA1K000001' });
    $goBack();
  });
  await pass(500);
  expect(screen.getAllByDisplayValue('新天地工程', { includeHiddenElements: true })).toHaveLength(2);
  expect(screen.getAllByDisplayValue('91310000MA1K000001', { includeHiddenElements: true })).toHaveLength(2);
});
