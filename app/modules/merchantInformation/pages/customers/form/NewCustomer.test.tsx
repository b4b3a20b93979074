import { act, fireEvent, screen } from '@testing-library/react-native';
import { SELECT_TYPE } from '@/form/SELECT_TYPE';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import { openScreen, openScreens, pass } from '../../../../../../scripts/jest/openScreen';

const ADDRESS = { provinceName: '上海市', provinceCode: 310000, address: '人民路8号', lat: 31, lng: 121 };

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await pass(1000);
};

test('a business form that asked for a new customer gets them, and both screens that led there close', async () => {
  const { model } = await openScreen('SelectListPage', {
    type: SELECT_TYPE.customer,
    acceptNewCustomer: true,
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
  expect(openScreens()).toEqual(['Start']);
});
