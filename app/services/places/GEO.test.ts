import { connectGateway } from '@gateway/connectGateway';
import { GEO } from './GEO';

const point = { lat: '31.2219', lng: '121.5447' };
const open = jest.spyOn(window, 'open').mockReturnValue(null);
const press = (label: string) =>
  [...document.querySelectorAll('button')].find(button => button.textContent === label)?.click();

beforeEach(() => {
  jest.useFakeTimers();
  connectGateway();
  open.mockClear();
});

test.each([
  ['its own title', { ...point, addressTitle: '一号工地' }, '一号工地'],
  ['the address of the point', { ...point, addressTitle: 'null' }, '新华街67号'],
])('a map app shows a point under %s', async (_what, place, title) => {
  const shown = GEO(place);
  await jest.advanceTimersByTimeAsync(0);
  press('使用高德地图打开');
  await shown;
  const address = new URL(String(open.mock.calls[0]?.[0]));
  expect(address.searchParams.get('name')).toBe(title);
  expect(address.searchParams.get('position')).toBe('121.5447,31.2219');
});

test('nothing opens when the user declines, or for an untitled point without an address', async () => {
  const shown = GEO({ ...point, addressTitle: '一号工地' });
  await jest.advanceTimersByTimeAsync(0);
  press('取消');
  await shown;
  await GEO({ lat: 20, lng: 160 });
  expect(document.querySelector('[role=alertdialog]')).toBeNull();
  expect(open).not.toHaveBeenCalled();
});
