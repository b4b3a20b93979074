import { CRM_HOME_URL, WEB_BASE_URL } from '@/config/env';
import { originOf } from './pageAddress';

/** Whether a web page is on a host that this app works with: the admin web site or the CRM service. */
export function isKnownPage(address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && [CRM_HOME_URL, WEB_BASE_URL].map(originOf).includes(origin);
}
