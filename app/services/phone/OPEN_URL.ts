import { links } from '@/platform/links';

/** Web pages, the app stores of both systems, and `itms-services:`, which installs iPhone apps without the store. */
const ALLOWED = ['https:', 'http:', 'itms-apps:', 'itms-services:', 'market:'];

const mayOpen = (address: string) => ALLOWED.some(start => address.toLowerCase().startsWith(start));

/** Opens an address outside the app. Does nothing if the system can't. For phone calls and maps, use TEL and GEO. */
export async function OPEN_URL(address?: string | null): Promise<void> {
  if (!address) return;
  if (!mayOpen(address)) return $warn('[OPEN_URL]', address);
  try {
    if (await links.canOpen(address)) await links.open(address);
  } catch (error) {
    $warn('[OPEN_URL]', error);
  }
}
