import { Linking } from 'react-native';
import { LEAGUE_BILLS } from '@/pages/tab/home/entryTiles';
import { featureScreens } from '@/services/featureScreens';
import { appShell } from '@/services/appShell';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import type { OpenScreen } from '@/services/screens';

/** Deep links, addresses that open a screen: lqcrm://host/path?type=… */
const SCHEME = 'lqcrm://';

const openScreen: OpenScreen = (name, ...[params = {}]) =>
  void featureScreens.open(appShell.interrupt, name, params);

/** What each type of link opens. */
const SCREENS = new Map<string, () => void>([
  ['customer_bills', () => openScreen('Billing', { type: 'BillingCustomer' })],
  ['merchant_bills', () => openScreen('Billing', { type: 'BillingMerchant' })],
  ['league_bills', () => openScreen('CustomWebView', LEAGUE_BILLS)],
]);

function parseLink(url: string) {
  const [address = '', query = ''] = url.slice(SCHEME.length).split('?');
  const pairs = query.split('&').map(pair => pair.split('='));
  return {
    path: address.slice(Math.max(0, address.indexOf('/'))),
    type: pairs.findLast(([key]) => key === 'type')?.[1],
  };
}

function handleDeepLink(url: string | null): void {
  if (!url?.startsWith(SCHEME)) return;
  const { path, type } = parseLink(url);
  $log('[handleDeepLink]', path, type);
  if (!path || !type) return;
  void Omega.onEvent(EventIds.Deeplink.ope_deeplink_sw, { type, path });
  SCREENS.get(type)?.();
}

/** The last link that arrived before the home tabs were ready. It is opened once they are. */
let pendingLink: string | null = null;
let homeIsOpen = false;

function receiveLink(url: string | null): void {
  if (homeIsOpen) handleDeepLink(url);
  else pendingLink = url ?? pendingLink;
}

/** Listens for links: the one that launched the app, and those that arrive while it runs. */
export function watchLinks(): void {
  Linking.addEventListener('url', ({ url }) => receiveLink(url));
  Linking.getInitialURL().then(receiveLink, error => $error('[Linking] error: ', error));
}

/** Opens links, and the pending one first, until the returned function is called. */
export function followLinks(): () => void {
  const timer = setTimeout(() => {
    homeIsOpen = true;
    handleDeepLink(pendingLink);
    pendingLink = null;
  }, 1000);
  return () => {
    clearTimeout(timer);
    homeIsOpen = false;
  };
}
