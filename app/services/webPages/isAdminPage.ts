import { WEB_BASE_URL } from '@/config/env';
import { originOf } from './pageAddress';

/** Whether a page belongs to the admin web site. Only such pages get the user's login, and may send any request. */
export function isAdminPage(address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && origin === originOf(WEB_BASE_URL);
}
