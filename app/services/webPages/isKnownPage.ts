import { CRM_HOME_URL, WEB_BASE_URL } from '@/config/env';
import { originOf } from './pageAddress';

/** Whether a web page belongs to the hosts this app works with. */
export function isKnownPage(address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && [CRM_HOME_URL, WEB_BASE_URL].map(originOf).includes(origin);
}
