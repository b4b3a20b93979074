import { pickBy } from 'es-toolkit';
import { StatusBar, type StatusBarAnimation, type StatusBarStyle } from 'react-native';
import { H5_BASE_DATA_KEYS } from '@/config/env';
import { openShareSheet, type ShareContent } from '@/platform/shareSheet';
import { DownloadExcelFile, type DownloadRequest } from '@/services/documents/DownloadFile';
import { events } from '@/services/events';
import { featureScreens } from '@/services/featureScreens';
import { DeviceClipBoard } from '@/services/phone/DeviceClipBoard';
import { getAmapGeolocation } from '@/services/places/location';
import type { OpenScreen } from '@/services/screens';
import { userStore } from '@/stores/userStore';
import type { PageRequests } from './answerPage';
import { fromPages, type H5Page, type RouteType } from './H5Page';
import { sharedRequests } from './sharedRequests';

interface Opening {
  routeType?: RouteType;
  /** The page's path or the screen's name. */
  uri: string;
  [param: string]: unknown;
}

interface WayBack {
  /** How many screens to close; or the path of the page, or the name of the screen, to go back to. */
  delta?: number | string;
  routeType?: RouteType;
}

interface StatusBarLook {
  barStyle?: StatusBarStyle;
  backgroundColor?: string;
  translucent?: boolean;
  hidden?: boolean;
  hiddenAnimation?: StatusBarAnimation;
}

function open(openScreen: OpenScreen, { routeType = 'H5', uri, ...params }: Opening): void {
  if (routeType === 'H5') openScreen('CustomWebView', { ...params, uri });
  if (routeType === 'NATIVE') featureScreens.open(openScreen, uri, params, { withFiles: true });
}

function valueAt(path: string): unknown {
  return path
    .split('.')
    .reduce<unknown>((value, key) => (value as Record<string, unknown> | undefined)?.[key], userStore);
}

/** The requests that pages in a `BusinessWebView` can send. */
export const bridgeRequests: PageRequests<H5Page> = {
  ...sharedRequests,

  push: (opening: Opening) => open($push, opening),
  replace: (opening: Opening, { replace }) => open(replace, opening),

  back({ delta = 1, routeType = 'H5' }: WayBack = {}, { pop, countScreensAbove }) {
    if (typeof delta === 'number') return pop(delta);
    if (routeType === 'NATIVE' && delta === 'Tab') return $navigate('Tab');
    const screensAbove = countScreensAbove(delta, routeType);
    // Only closes the screens above. The open screen keeps its parameters.
    if (screensAbove) return pop(screensAbove);
    if (routeType === 'NATIVE' && screensAbove === undefined) featureScreens.open($navigate, delta, {});
  },

  eventListener({ key }: { key: unknown }, { post, whenClosed, isInterrupted }) {
    const forward = (payload: object) => {
      if (!isInterrupted()) post(`eventListener_${String(key)}`, payload);
    };
    whenClosed(events.on(fromPages(key), forward));
  },

  getBaseData({ keys }: { keys?: unknown } = {}, { reply }) {
    const known = Object.entries(H5_BASE_DATA_KEYS);
    const isAsked = (key: string) => (Array.isArray(keys) ? !keys.length || keys.includes(key) : !keys);
    reply(
      Object.fromEntries(known.filter(([key]) => isAsked(key)).map(([key, path]) => [key, valueAt(path)])),
    );
  },

  setStatusBar(look: StatusBarLook = {}, { whenClosed }) {
    const { barStyle, backgroundColor, translucent, hidden, hiddenAnimation = 'fade' } = look;
    if (barStyle !== undefined) StatusBar.setBarStyle(barStyle, true);
    if (backgroundColor !== undefined) StatusBar.setBackgroundColor(backgroundColor, true);
    if (translucent !== undefined) StatusBar.setTranslucent(translucent);
    if (hidden === undefined) return;
    StatusBar.setHidden(hidden, hiddenAnimation);
    // No other screen changes this, so the status bar would stay hidden.
    if (hidden) whenClosed(() => StatusBar.setHidden(false, 'fade'));
  },

  async getPosition(_data, { reply }) {
    const position = await getAmapGeolocation();
    if (position) reply({ latitude: position.latitude, longitude: position.longitude });
  },

  // Callbacks among the parameters get lost, as a message can't contain any.
  getRouteParams: (_data, { params, reply }) => reply(params),

  async share(requested: ShareContent) {
    // Null would be shared as the word "null", and an empty address as that of the current page.
    const content = pickBy(requested, Boolean);
    if (await openShareSheet(content)) return;
    await DeviceClipBoard.set([content.message, content.url].filter(Boolean).join(' '));
  },

  openExcel: ({ url, fileName }: DownloadRequest) => DownloadExcelFile({ url, fileName }),
};
