import { connectGateway } from '@gateway/connectGateway';
import axios, { AxiosError } from 'axios';
import { transferAddressResultFromRegeo } from './MapAddress';
import { getPOI, getRegeo } from './mapServices';

const site = { latitude: '31.2219', longitude: '121.5447' };

describe('the address of a point', () => {
  it('comes from the map service, with numbers for coordinates', async () => {
    connectGateway();
    const address = transferAddressResultFromRegeo(site, await getRegeo(site));
    expect(address).toMatchObject({
      provinceCode: 310000,
      cityCode: 310100,
      districtCode: 310115,
      provinceName: '上海市',
      cityName: '上海市',
      districtName: '浦东新区',
      path: '上海市//浦东新区',
      latitude: 31.2219,
      lng: 121.5447,
    });
    expect(address.addressTitle).toBe(address.address);
  });

  it('has no district code at sea', async () => {
    connectGateway();
    expect((await getRegeo({ latitude: 20, longitude: 160 })).adcode).toBeUndefined();
  });

  it.each([
    [
      { district: [], streetNumber: { street: '建设路', number: [] } },
      { districtName: '', address: '建设路' },
    ],
    [{ city: [] }, { cityName: '广东省', path: '广东省//天河区' }],
    [{}, { cityName: '广州市', path: '广东省/广州市/天河区', addressTitle: '体育西路', address: '' }],
  ])('leaves out what the service does not know: %j', (unknown, expected) => {
    const regeo = {
      adcode: '440106',
      province: '广东省',
      city: '广州市',
      district: '天河区',
      formatted_address: '广东省广州市天河区体育西路',
      ...unknown,
    };
    expect(transferAddressResultFromRegeo(site, regeo)).toMatchObject(expected);
  });
});

test.each([
  ['around', undefined, { radius: '5000' }],
  ['text', '建材', { keywords: '建材', city_limit: 'true' }],
])('a place search calls the endpoint /%s', async (end, keyword, query) => {
  connectGateway();
  const get = jest.spyOn(axios, 'get');
  const pois = await getPOI({ ...site, keyword });
  expect(get).toHaveBeenCalledWith(expect.stringMatching(`/v5/place/${end}$`), {
    params: { key: '', location: '121.5447,31.2219', ...query },
  });
  expect(pois[0]?.name).toContain(keyword ?? '');
  expect(pois[0]?.location).toBe('121.544700,31.221900');
});

test("reports a lost connection in the user's language", async () => {
  axios.defaults.adapter = () => Promise.reject(new AxiosError('Network Error'));
  await expect(getPOI(site)).rejects.toThrow('网络连接错误！');
});

test.each([
  ['getPOI', getPOI],
  ['getRegeo', getRegeo],
])('%s times out after five seconds', async (_name, ask) => {
  jest.useFakeTimers();
  axios.defaults.adapter = () => new Promise(() => undefined);
  const failed = jest.fn();
  void ask(site).catch(failed);
  await jest.advanceTimersByTimeAsync(4999);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalledWith(new Error('网络超时'));
});
