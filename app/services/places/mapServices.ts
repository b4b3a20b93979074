import axios from 'axios';
import { TimeoutError, withTimeout } from 'es-toolkit';
import { toList } from '@/api/normalizeReply';
import { AMAP_WEB_KEY, AMAP_WEB_URL } from '@/config/settings';
import { gatewayOrigin } from '@/platform/gatewayOrigin';

/** The coordinates of a point: numbers in records, texts in forms. */
export interface Point {
  latitude: number | string;
  longitude: number | string;
}

/** A place found on the map. */
export interface Poi {
  name: string;
  address: string;
  /** Longitude and latitude, separated by a comma. */
  location: string;
}

/** The service returns an empty list for an unknown value. */
type Known = string | never[];

export interface RegeoResult {
  formatted_address?: Known;
  province?: Known;
  city?: Known;
  district?: Known;
  /** Six-digit code of the division; absent where the map knows no address. */
  adcode?: string;
  streetNumber?: { street?: Known; number?: Known };
}

interface RegeoReply {
  regeocode?: {
    formatted_address?: Known;
    addressComponent?: Omit<RegeoResult, 'formatted_address' | 'adcode'> & { adcode?: Known };
  };
}

/** A value of the service as a text, which is empty if it's unknown. */
export const textOrEmpty = (value?: Known) => (typeof value === 'string' ? value : '');

const TIME_LIMIT = 5000;

async function fetchJson<Reply>(path: string, params: Record<string, string>): Promise<Reply> {
  const url = `${AMAP_WEB_URL || `${gatewayOrigin}/amap`}${path}`;
  const request = () => axios.get<Reply>(url, { params: { key: AMAP_WEB_KEY, ...params } });
  try {
    const { data } = await withTimeout(request, TIME_LIMIT);
    // A web page has come instead of the service's response.
    if (typeof data === 'string') throw new Error('No JSON');
    return data;
  } catch (error) {
    if (error instanceof TimeoutError) throw new Error('网络超时');
    throw new Error(axios.isAxiosError(error) && error.response ? '网络异常！' : '网络连接错误！');
  }
}

const toLocation = ({ latitude, longitude }: Point) => `${longitude},${latitude}`;

/** Places near a point; with a keyword, those of the point's city that match it. */
export async function getPOI({ keyword = '', ...point }: Point & { keyword?: string }) {
  const location = toLocation(point);
  const reply = await (keyword
    ? fetchJson<{ pois?: Poi[] }>('/v5/place/text', { location, keywords: keyword, city_limit: 'true' })
    : fetchJson<{ pois?: Poi[] }>('/v5/place/around', { location, radius: '5000' }));
  $log('getPOI-res', reply);
  return toList<Poi>(reply.pois);
}

/** The address of a point. */
export async function getRegeo(point: Point): Promise<RegeoResult> {
  const query = { location: toLocation(point), radius: '1000', extensions: 'base' };
  const reply = await fetchJson<RegeoReply>('/v3/geocode/regeo', query);
  $log('[getRegeo]--逆地理编码结果:', reply);
  const { addressComponent, formatted_address } = reply.regeocode ?? {};
  return {
    ...addressComponent,
    adcode: textOrEmpty(addressComponent?.adcode) || undefined,
    formatted_address,
  };
}
