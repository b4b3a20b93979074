import { connectGateway } from '@gateway/connectGateway';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import axios from 'axios';
import { createRef } from 'react';
import { mockLocation } from '@tests/mockLocation';
import { Form } from '../Form';
import type { Fields } from '../fieldTypes';
import type { FormHandle } from '../FormStore';

const fields = {
  visited: { valueType: 'location' },
  site: { title: '详细地址', valueType: 'map' },
} satisfies Fields;

async function open(isOnline = true) {
  connectGateway();
  if (!isOnline) axios.defaults.adapter = () => Promise.reject(new Error('Network Error'));
  const form = createRef<FormHandle<typeof fields>>();
  render(<Form ref={form} fields={fields} />);
  await act(() => jest.advanceTimersByTimeAsync(0));
  return () => form.current?.getData();
}

beforeEach(() => jest.useFakeTimers());

test('a new record starts with the location of the user', async () => {
  const asked = mockLocation({ latitude: 31.2219, longitude: 121.5447 });
  const values = await open();
  expect(values()).toMatchObject({
    visited: { addressTitle: expect.any(String) as string, lat: 31.2219 },
    site: { cityName: '上海市', districtCode: 310115, lng: 121.5447 },
  });

  asked.mockClear();
  const { addressTitle, ...place } = values()?.site ?? {};
  fireEvent.changeText(screen.getByDisplayValue(addressTitle ?? ''), '三号门');
  expect(values()?.site).toEqual({ ...place, addressTitle: '三号门' });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(asked).not.toHaveBeenCalled();
});

test.each([
  ['a position', undefined],
  ['the address of the position', { latitude: 31.2219, longitude: 121.5447 }],
])('without %s, the user can still pick the place on the map', async (_, position) => {
  mockLocation(position);
  const values = await open(!position);
  expect(screen.getByText('定位失败，请重试！')).toBeOnTheScreen();

  globalThis.$navigate = (_page, ...params) =>
    (params[0] as { onSelectChange: (address: object) => void }).onSelectChange({ addressTitle: '一号工地' });
  fireEvent.press(screen.getByText('获取定位失败，请点击地图手动选择'));
  expect(values()?.site).toBeUndefined();
  fireEvent.press(screen.getByLabelText('在地图上选择'));
  expect(values()?.site).toEqual({ addressTitle: '一号工地' });
  expect(screen.getByDisplayValue('一号工地')).toBeOnTheScreen();
});

test('if a stored record has only a region, its address can be edited only after a place is picked', async () => {
  mockLocation({ latitude: 31.2219, longitude: 121.5447 });
  const site = { title: '详细地址', valueType: 'map', defaultTarget: false } as const;
  render(
    <Form fields={{ site: { ...site, defaultValue: { provinceName: '上海市', cityName: undefined } } }} />,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByText('获取定位失败，请点击地图手动选择')).toBeOnTheScreen();
});
