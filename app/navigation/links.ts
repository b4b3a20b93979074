import { Linking } from 'react-native';
import { LEAGUE_BILLS } from '@/pages/tab/home/entryTiles';
import { EventIds } from '@/services/EventIds';
import { Omega } from '@/services/Omega';

/** Addresses that open a screen: lqcrm://host/path?type=… */
const SCHEME = 'lqcrm://';

const SCREENS: Record<string, () => void> = {
  customer_bills: () => $navigate('Billing', { type: 'BillingCustomer' }),
  merchant_bills: () => $navigate('Billing', { type: 'BillingMerchant' }),
  league_bills: () => $navigate('CustomWebView', LEAGUE_BILLS),
};

/** The path and the query of a link; nothing for an address of another scheme or without a query. */
export function parseLink(
  url: string | null,
): { path: string; query: Record<string, string | undefined> } | null {
  if (!url?.startsWith(SCHEME) || !url.includes('?')) return null;
  const [address = '', search = ''] = url.slice(SCHEME.length).split('?');
  const slash = address.indexOf('/');
  return {
    path: slash < 0 ? address : address.slice(slash),
    query: Object.fromEntries(search.split('&').map(pair => pair.split('='))) as Record<
      string,
      string | undefined
    >,
  };
}

export function handleDeepLink(url: string | null): void {
  const link = parseLink(url);
  $log('[handleDeepLink]', link?.path);
  const type = link?.query.type;
  if (!link?.path || !type) return;
  void Omega.onEvent(EventIds.Deeplink.ope_deeplink_sw, { type, path: link.path });
  if (Object.hasOwn(SCREENS, type)) SCREENS[type]?.();
}

/** A link that came before the home tabs were there; they follow it once. */
let pending: string | null = null;
let homeIsOpen = false;

function arrive(url: string | null): void {
  if (homeIsOpen) handleDeepLink(url);
  else pending = url ?? pending;
}

/** Takes the link that launched the app, and those that come while it runs. */
export function watchLinks(): void {
  Linking.addEventListener('url', ({ url }) => arrive(url));
  Linking.getInitialURL().then(arrive, error => $error('[Linking] error: ', error));
}

/** The home tabs are ready for links until the returned function is called. */
export function followLinks(): () => void {
  const timer = setTimeout(() => {
    homeIsOpen = true;
    const url = pending;
    pending = null;
    handleDeepLink(url);
  }, 1000);
  return () => {
    clearTimeout(timer);
    homeIsOpen = false;
  };
}
