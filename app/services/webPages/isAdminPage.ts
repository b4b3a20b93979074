import { WEB_BASE_URL } from '@/config/env';
import { originOf } from './pageAddress';

/** Whether a web page is one of the operator's admin web site. Only these get the login, and may ask for everything. */
export function isAdminPage(address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && origin === originOf(WEB_BASE_URL);
}
