import { phonePermissions } from '@/platform/phonePermissions';
import { events } from '@/services/events';
import { SETTINGS } from '@/services/phone/SETTINGS';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { getAmapGeolocation } from '@/services/places/location';
import { getRegeo } from '@/services/places/mapServices';
import type { AnalyticsEvent } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { LOGIN_KEYS } from '@/stores/userStore';
import type { PageRequests } from './answerPage';
import { fromPages, type H5Page } from './H5Page';

interface CacheQuery {
  key?: unknown;
  /** False reads what the app itself has stored under this key. */
  needKeyPreFix?: boolean;
}

interface EventReport {
  method?: string;
  event?: AnalyticsEvent;
  params?: object;
}

interface PermissionQuery {
  permissions: string[];
  method?: 'check' | 'request';
}

const REPORTS = ['onEvent', 'onEventBegin', 'onEventEnd'] as const;

async function offerSettings(): Promise<void> {
  const answer = await $alert('无法使用相机', '请前往设置中开启相机权限', ['取消', '设置']);
  if (answer === '设置') await SETTINGS();
}

/** The requests that every admin page may send. */
export const sharedRequests: PageRequests<H5Page> = {
  async getLocation(_data, { reply }) {
    const position = await getAmapGeolocation();
    if (!position) return;
    const { latitude, longitude } = position;
    reply({ latitude, longitude, ...(await getRegeo(position)) });
  },

  setCacheData: ({ key, data }: { key: unknown; data: unknown }) => StorageUtil.setItem(fromPages(key), data),

  async getCacheData({ key, needKeyPreFix = true }: CacheQuery = {}, { reply }) {
    const name = needKeyPreFix ? fromPages(key) : String(key);
    reply(LOGIN_KEYS.includes(name) ? undefined : await StorageUtil.getItem(name));
  },

  eventEmit: ({ key, data }: { key: unknown; data?: object }) => events.emit(fromPages(key), data ?? {}),

  omega({ method, event, params }: EventReport = {}) {
    const report = REPORTS.find(name => name === method);
    return report && event && Omega[report](event, params);
  },

  async getPermission({ permissions, method = 'check' }: PermissionQuery, { reply }) {
    if (!['check', 'request'].includes(method)) return;
    const statuses = await phonePermissions(permissions.map(String), method);
    if (method === 'request' && (statuses.CAMERA ?? 'granted') !== 'granted') void offerSettings();
    reply(statuses);
  },
};
