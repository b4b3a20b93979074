import { connectGateway } from '@gateway/connectGateway';
import { GEO } from './GEO';

const point = { lat: '31.2219', lng: '121.5447' };
const open = jest.spyOn(window, 'open').mockReturnValue(null);
const answer = jest.fn<Promise<string>, [string, string?, string[]?]>();

beforeEach(() => {
  jest.useFakeTimers();
  connectGateway();
  open.mockClear();
  globalThis.$alert = answer;
});

test.each([
  ['its own title', { ...point, addressTitle: '一号工地' }, '一号工地'],
  ['the address of the point', { ...point, addressTitle: 'null' }, '新华街67号'],
])('a map app labels a point with %s', async (_what, place, title) => {
  answer.mockResolvedValue('使用高德地图打开');
  await GEO(place);
  const address = new URL(String(open.mock.calls[0]?.[0]));
  expect(address.searchParams.get('name')).toBe(title);
  expect(address.searchParams.get('position')).toBe('121.5447,31.2219');
});

test('nothing opens when the user declines, or for an untitled point without an address', async () => {
  answer.mockClear().mockResolvedValue('取消');
  await GEO({ ...point, addressTitle: '一号工地' });
  await GEO({ lat: 20, lng: 160 });
  expect(answer).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();
});
