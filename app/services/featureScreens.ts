import { toList } from '@/api/normalizeReply';
import { BASE_URL, WEB_BASE_URL } from '@/config/env';
import { isKnownPage } from './webPages/isKnownPage';
import { isAddress, originOf, normalizeAddress } from './webPages/pageAddress';
import { OPEN_URL } from './phone/OPEN_URL';
import type { OpenScreen } from './screens';

type Params = Record<string, unknown>;

interface Trust {
  /** The caller's files may lie anywhere, as those of records do. */
  withFiles?: boolean;
  /** Where the page lies that asks: it may show more from there. */
  site?: string;
}

/** Filled in by the app's shell. */
const names = new Set<string>();

/** Whose address each of these parameters may name: a page's, or a document's. */
const OWN = {
  uri: isKnownPage,
  url: (address: string) => isKnownPage(address) || originOf(address) === originOf(BASE_URL),
};

/** What has to wait until the app has led on by itself. */
let waiting: (() => void)[] | undefined;

/** Paths are those of the operator's own pages. */
const isForeign = (address: string, isOwn: (address: string) => boolean) =>
  !URL.canParse(address, WEB_BASE_URL) || !isOwn(new URL(address, WEB_BASE_URL).href);

/**
 * The one way in for what comes from outside: a push, a message, a web page. It opens feature screens only, and
 * nothing is known of the parameters: screens check what they read.
 */
export const featureScreens = {
  add: (name: string) => void names.add(name),

  /**
   * Opens the screen by `$navigate`, `$push` or `$replace`. False when this version has none of that name. A foreign web
   * page or document would pass for a part of the app: it opens in the phone's browser.
   */
  open(
    openScreen: OpenScreen,
    name: unknown,
    params: object,
    { withFiles = false, site }: Trust = {},
  ): boolean {
    if (!names.has(name as string)) return false;
    const checked: Params = { ...params };
    // What shows several files has them as its value.
    const files = withFiles ? [] : toList<Params>(checked.value).map(file => ({ ...file }));
    if (files.length > 0) checked.value = files;
    for (const holder of [checked, ...files]) {
      for (const [key, isOwn] of Object.entries(OWN)) {
        const named = holder[key] ?? '';
        if (typeof named !== 'string') return false;
        const address = normalizeAddress(named);
        if (named) holder[key] = address;
        const isKnown = (page: string) => isOwn(page) || originOf(page) === site;
        if (!isForeign(address, isKnown) || (withFiles && name === 'PdfView' && isAddress(address))) continue;
        void OPEN_URL(address);
        return true;
      }
    }
    const enter = () => (openScreen as (name: unknown, params: object) => void)(name, checked);
    if (waiting) waiting.push(enter);
    else enter();
    return true;
  },

  /** Until the returned function is called, nothing opens: what is under way leads on from the screen in front. */
  pause(): () => void {
    const kept: (() => void)[] = (waiting = []);
    return () => {
      waiting = undefined;
      kept.forEach(enter => enter());
    };
  },
};
