import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { transferAddressResultFromRegeo } from './MapAddress';
import { MAP_DOWNLOADS, mapApps, type MapPlace } from './mapApps';
import { getRegeo } from './mapServices';

export interface MapPoint {
  lat?: number | string | null;
  lng?: number | string | null;
  addressTitle?: string | null;
  address?: string | null;
}

/** The title and the address of a point. Undefined if it has no title, and the map service knows no address. */
async function toPlace(point: MapPoint): Promise<MapPlace | undefined> {
  const lat = Number(point.lat) || 39.55;
  const lng = Number(point.lng) || 116.2;
  const { addressTitle, address } = point;
  if (addressTitle && addressTitle !== 'null') return { lat, lng, title: addressTitle, text: address ?? '' };

  const coordinates = { latitude: lat, longitude: lng };
  const regeo = await getRegeo(coordinates);
  if (!regeo.adcode) return undefined;
  const found = transferAddressResultFromRegeo(coordinates, regeo);
  return { lat, lng, title: found.addressTitle, text: found.address };
}

/** Shows a point in a map app that the user picks. */
export async function GEO(point: MapPoint = {}): Promise<void> {
  const place = await toPlace(point).catch(error => $warn('GEO getRegeo failed:', error) as undefined);
  if (!place) return;

  const apps = mapApps(device.system, place);
  const isInstalled = await Promise.all(apps.map(app => links.canOpen(app.link).catch(() => false)));
  const installed = apps.filter((_, index) => isInstalled[index]);
  const offered = installed.length ? installed : MAP_DOWNLOADS;
  const text = installed.length ? '请选择一个地图打开' : '您还没有安装地图软件。';
  const chosen = await $alert('选择地图', text, [...offered.map(({ label }) => label), '取消']);
  const link = offered.find(({ label }) => label === chosen)?.link;
  if (link) await links.open(link).catch(error => $warn('[GEO]', error));
}
