import { WEB_BASE_URL } from '@/config/env';
import { isOwnPage } from './webPages/isOwnPage';
import { OPEN_URL } from './phone/OPEN_URL';
import type { OpenScreen } from './screens';

/** Filled in by the app's shell. */
const names = new Set<string>();

/** Paths are those of the operator's own pages. */
const isForeign = (uri: string) =>
  !URL.canParse(uri, WEB_BASE_URL) || !isOwnPage(new URL(uri, WEB_BASE_URL).href);

/**
 * The one way in for what comes from outside: a push, a message, a web page. It opens feature screens only, and
 * nothing is known of the parameters: screens check what they read.
 */
export const featureScreens = {
  add: (name: string) => void names.add(name),

  /**
   * Opens the screen by `$navigate`, `$push` or `$replace`. False when this version has none of that name. A foreign web
   * page would pass for a part of the app: it opens in the phone's browser.
   */
  open(how: OpenScreen, name: unknown, params: object): boolean {
    if (!names.has(name as string)) return false;
    const { uri } = params as { uri?: unknown };
    if (typeof uri === 'string' && isForeign(uri)) void OPEN_URL(uri);
    else (how as (name: unknown, params: object) => void)(name, params);
    return true;
  },
};
