import { connectGateway } from '@gateway/connectGateway';
import { act, renderHook } from '@testing-library/react-native';
import axios, { type AxiosAdapter } from 'axios';
import { mockLocation } from '@tests/mockLocation';
import { useMarkedAddress } from './useMarkedAddress';

const SHANGHAI = { latitude: 31.221, longitude: 121.544 };
const GUANGZHOU = { latitude: 23.124, longitude: 113.361 };
const AT_SEA = { latitude: 20, longitude: 160 };
const stored = { addressTitle: '一号工地', cityName: '上海市', lat: 31.221, lng: 121.544 };

/** Holds back the responses of the map service. The returned function releases the request with that index. */
function heldAnswers() {
  connectGateway();
  const answer = axios.defaults.adapter as AxiosAdapter;
  const waiting: (() => void)[] = [];
  axios.defaults.adapter = async config => {
    await new Promise<void>(resolve => waiting.push(resolve));
    return answer(config);
  };
  return (index: number) =>
    act(async () => {
      waiting[index]?.();
      await new Promise(process.nextTick);
    });
}

const open = () => renderHook(() => useMarkedAddress(stored)).result;
type Opened = ReturnType<typeof open>;
const handedBack = (picker: Opened) => act(() => picker.current.chosen());

test('the address of the marked point is returned, whichever response arrives last', async () => {
  const answer = heldAnswers();
  const picker = open();
  act(() => void picker.current.mark(GUANGZHOU));
  await answer(1);
  await answer(0);
  expect(picker.current.city.name).toBe('上海市');
  expect(await handedBack(picker)).toMatchObject({ cityName: '广州市', lat: GUANGZHOU.latitude });
});

test('confirming while the phone is being located waits for its position', async () => {
  const answer = heldAnswers();
  const picker = open();
  await answer(0);
  mockLocation(GUANGZHOU);
  act(() => void picker.current.locate());
  const confirmed = picker.current.chosen();
  await act(() => new Promise(setImmediate));
  await answer(1);
  expect(await confirmed).toMatchObject({ cityName: '广州市' });
});

test('the given address is kept if its look-up fails', async () => {
  connectGateway();
  axios.defaults.adapter = () => Promise.reject(new Error('Network Error'));
  const picker = open();
  expect(await handedBack(picker)).toEqual(stored);

  // If the user marks a point, the given address isn't used for it.
  await act(() => picker.current.mark(SHANGHAI));
  expect(await handedBack(picker)).toBeUndefined();
});

test('a point without an address returns none', async () => {
  connectGateway();
  const picker = open();
  await act(() => picker.current.mark(AT_SEA));
  expect(await handedBack(picker)).toBeUndefined();
  expect(picker.current.text).toBe('');
});

test('the phone’s position is marked even without an address, and the search city stays the same', async () => {
  connectGateway();
  const picker = open();
  await handedBack(picker);
  mockLocation(AT_SEA);
  expect(await act(() => picker.current.locate())).toBe(true);
  expect(picker.current.point.current).toMatchObject(AT_SEA);
  expect(await handedBack(picker)).toBeUndefined();
  expect(picker.current.city.name).toBe('上海市');
});
