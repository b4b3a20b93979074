import { CRM_HOME_URL, WEB_BASE_URL } from '@/config/env';

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/** Whether a web page belongs to the hosts this app works with. It listens to no others. */
export function isOwnPage(address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && [CRM_HOME_URL, WEB_BASE_URL].map(originOf).includes(origin);
}
