import { MAP_SOURCE } from '@/config/settings';
import type { DeviceInfo } from '@/platform/device';

export interface MapPlace {
  lat: number;
  lng: number;
  title: string;
  text: string;
}

interface MapApp {
  label: string;
  link: string;
}

export const MAP_DOWNLOADS: MapApp[] = [
  { label: '下载高德地图', link: 'https://mobile.amap.com/' },
  { label: '下载百度地图', link: 'https://map.baidu.com/zt/client/index/' },
];

/** The map apps that a device may have, each with the link that shows the place in it. */
export function mapApps(system: DeviceInfo['system'], { lat, lng, title, text }: MapPlace): MapApp[] {
  // 百度地图 requires a content, but not every place has a street address.
  const [name, content, source] = [title, text || title, MAP_SOURCE].map(encodeURIComponent);
  const amap = `viewMap?sourceApplication=${source}&poiname=${name}&lat=${lat}&lon=${lng}&dev=0`;
  const baidu = `map/marker?location=${lat},${lng}&coord_type=gcj02&title=${name}&content=${content}&src=${source}`;
  const web = `position=${lng},${lat}&name=${name}&src=${source}&coordinate=gaode`;
  const labelled = (amapLink: string, baiduLink: string) => [
    { label: '使用高德地图打开', link: amapLink },
    { label: '使用百度地图打开', link: baiduLink },
  ];
  switch (system) {
    case 'android':
      return labelled(`androidamap://${amap}`, `bdapp://${baidu}`);
    case 'ios':
      return [
        ...labelled(`iosamap://${amap}`, `baidumap://${baidu}`),
        { label: '使用iOS系统地图打开', link: `https://maps.apple.com/?ll=${lat},${lng}&q=${name}` },
      ];
    case 'web':
      return [{ label: '使用高德地图打开', link: `https://uri.amap.com/marker?${web}` }];
  }
}
