import { mapApps } from './mapApps';

const place = { lat: 31.2, lng: 121.5, title: '一号工地 & 仓库', text: '建设路1号' };
const title = encodeURIComponent(place.title);

it.each([
  ['android', ['androidamap:', 'bdapp:']],
  ['ios', ['iosamap:', 'baidumap:', 'https:']],
  ['web', ['https:']],
] as const)('%s offers its map apps, each with the point and the encoded title', (system, schemes) => {
  const links = mapApps(system, place).map(({ link }) => link);
  expect(links.map(link => new URL(link).protocol)).toEqual(schemes);
  for (const link of links) {
    expect(link).toContain(`=${title}`);
    expect(link).toMatch(/31\.2.+121\.5|121\.5.+31\.2/);
  }
});

it('a place without an address has its title as the content, which 百度地图 requires', () => {
  const [, baidu] = mapApps('android', { ...place, text: '' });
  expect(baidu!.link).toContain(`&content=${title}&`);
});
