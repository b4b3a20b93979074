import type { Model } from '@gateway/model/createModel';
import { fireEvent, screen } from '@testing-library/react-native';
import axios, { type AxiosResponse } from 'axios';
import type { FeatureScreen } from '@/services/screens';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';
import { mockLocation } from '@tests/mockLocation';

const searched = () => screen.getByPlaceholderText(/^搜索地点/);
const search = async (text: string) => {
  fireEvent(searched(), 'focus');
  fireEvent.changeText(searched(), text);
  await advanceTime(500);
};

test('a place is searched for in the chosen city, shown on the map and returned to the caller', async () => {
  const onSelectChange = jest.fn();
  const defaultAddress = { address: '宜山路1618号', cityName: '上海市', lat: 31.1705, lng: 121.4002 };
  await openScreen('AddressPickerPage', { defaultAddress, onSelectChange });
  // The user hasn't allowed the app to locate the phone.
  await press('定位');
  expect(searched().props.value).toBe('宜山路1618号');
  await press(/^城市/, '广州市');
  expect(searched().props.value).toBe('');

  const { adapter } = axios.defaults;
  // The search fails before the user cancels it, then after they have returned to it.
  for (const late of [0, 2000]) {
    axios.defaults.adapter = async () => {
      await new Promise(resolve => setTimeout(resolve, late));
      throw new Error('Network Error');
    };
    await search('体育馆');
    await press('取消');
    fireEvent(searched(), 'focus');
    await advanceTime(late);
    expect(screen.queryByText('网络连接错误！')).toBeNull();
  }
  axios.defaults.adapter = () => Promise.reject(new Error('Network Error'));
  await search('体育馆');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  const data = { pois: [{ name: '老体育馆', address: [], location: [] }] };
  axios.defaults.adapter = () => Promise.resolve({ data } as AxiosResponse);
  await press('刷新', '老体育馆');
  expect(screen.getByText('获取经纬度失败')).toBeOnTheScreen();

  axios.defaults.adapter = adapter;
  await search('体育馆');
  fireEvent.press(screen.getAllByLabelText('在地图上查看')[4]!);
  await advanceTime(500);
  expect(screen.getByText('取消')).toBeOnTheScreen();
  await press('体育馆产业园');
  expect(screen.queryByText('取消')).toBeNull();

  await search('医院');
  await press('取消');
  expect(screen.queryByText('医院产业园')).toBeNull();
  fireEvent(searched(), 'focus');
  expect(screen.getByText('医院产业园')).toBeOnTheScreen();
  await press('取消', '确认');
  expect(openScreenNames()).toEqual(['Start']);
  expect(onSelectChange.mock.calls).toMatchObject([[{ cityName: '广州市', address: '创业街25号' }]]);
});

test('the map moves to a city from the list, and back to the city where the phone is', async () => {
  mockLocation({ latitude: 31.82, longitude: 117.23 });
  const onSelectChange = jest.fn();
  const defaultAddress = { address: '宜山路1618号', latitude: 31.1705, longitude: 121.4002 };
  await openScreen('AddressPickerPage', { defaultAddress, onSelectChange });
  expect(searched().props.value).toBe('');
  await press('合肥市', '杭州市', '杭州市', '合肥市', '确认');
  expect(onSelectChange).toHaveBeenCalledWith(expect.objectContaining({ cityName: '合肥市' }));
});

test('locating the phone clears the former results, even if the search was opened and cancelled meanwhile', async () => {
  const coords = { latitude: 31.82, longitude: 117.23 };
  mockLocation().mockImplementation(found => void setTimeout(found, 2000, { coords }));
  await openScreen('AddressPickerPage', {
    defaultAddress: { cityName: '上海市', lat: 31.1705, lng: 121.4002 },
  });
  await search('体育馆');
  await press('体育馆产业园', '定位');
  fireEvent(searched(), 'focus');
  await press('取消');
  await advanceTime(2000);
  fireEvent(searched(), 'focus');
  expect(screen.queryByText('体育馆产业园')).toBeNull();
});

test.each<[FeatureScreen, object, string, (model: Model) => unknown]>([
  [
    'NewCustomer',
    { id: '800001', type: 'ENTERPRISE' },
    '13800000001',
    ({ customers }) => customers.get('800001').profile.addr,
  ],
  [
    'NewMerchant',
    { id: '200001', property: 'ENTERPRISE' },
    '13800000002',
    ({ merchants }) => merchants.get('200001').addr,
  ],
  ['NewWarehouse', { id: '210001' }, '13800000002', ({ warehouses }) => warehouses.get('210001').addr],
  ['NewProject', { id: '300001' }, '13800000001', ({ projects }) => projects.get('300001').projectAddr],
])('%s saves a new address that was picked on the map', async (name, params, mobile, addressIn) => {
  const { model } = await openScreen(name, params, mobile);
  await press(/^详细地址|^在地图上选择$/, /^城市/, '广州市', '确认', '保存');
  expect(addressIn(model)).toMatchObject({ cityName: '广州市', addressTitle: '创业街269号' });
});
