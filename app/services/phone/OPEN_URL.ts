import { links } from '@/platform/links';

/** Web pages, the pages of both systems' stores, and what an iPhone installs an app by that is in no store. */
const ALLOWED = ['https:', 'http:', 'itms-apps:', 'itms-services:', 'market:'];

const mayOpen = (address: string) => ALLOWED.some(start => address.toLowerCase().startsWith(start));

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
