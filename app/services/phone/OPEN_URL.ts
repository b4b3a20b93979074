import { gatewayOrigin } from '@/platform/gatewayOrigin';
import { links } from '@/platform/links';

/** Secure web pages and the pages of both systems' stores. What the local gateway serves is opened as well. */
const ALLOWED = ['https:', 'itms-apps:', 'market:', `${gatewayOrigin}/`];

export const mayOpen = (address: string) => ALLOWED.some(start => address.toLowerCase().startsWith(start));

/** Opens an address outside the app; does nothing when the system can't. Calls and maps have TEL and GEO. */
export async function OPEN_URL(address?: string | null): Promise<void> {
  if (!address) return;
  if (!mayOpen(address)) return $warn('[OPEN_URL]', address);
  try {
    if (await links.canOpen(address)) await links.open(address);
  } catch (error) {
    $warn('[OPEN_URL]', error);
  }
}
