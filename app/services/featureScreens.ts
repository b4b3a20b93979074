import { toList } from '@/api/normalizeReply';
import { BASE_URL, WEB_BASE_URL } from '@/config/env';
import { isKnownPage } from './webPages/isKnownPage';
import { isAddress, originOf, normalizeAddress } from './webPages/pageAddress';
import { OPEN_URL } from './phone/OPEN_URL';
import type { OpenScreen } from './screens';

type Params = Record<string, unknown>;

interface Trust {
  /** Documents may be on any host, as the files of records are. */
  withFiles?: boolean;
  /** The origin of the web page that opens the screen. Addresses of the same origin are allowed, too. */
  site?: string;
}

/** The names of all feature screens. `AppRoot` adds them when the app starts. */
const names = new Set<string>();

/** The parameters that hold an address, with the check for each: `uri` is a web page, `url` a document. */
const OWN = {
  uri: isKnownPage,
  url: (address: string) => isKnownPage(address) || originOf(address) === originOf(BASE_URL),
};

/** The screens to open when `pause` ends. Undefined while nothing has to wait. */
let waiting: (() => void)[] | undefined;

/** Relative addresses belong to the admin web site. */
const isForeign = (address: string, isOwn: (address: string) => boolean) =>
  !URL.canParse(address, WEB_BASE_URL) || !isOwn(new URL(address, WEB_BASE_URL).href);

/**
 * Opens screens for notifications, messages and web pages. These can only open feature screens, and their parameters
 * can hold anything: screens have to check what they read.
 */
export const featureScreens = {
  add: (name: string) => void names.add(name),

  /**
   * Opens the screen by `$navigate`, `$push` or `$replace`. Returns false if this version has no such screen. Web pages
   * and documents of other hosts open in the phone's browser, as users would take them for a part of the app.
   */
  open(
    openScreen: OpenScreen,
    name: unknown,
    params: object,
    { withFiles = false, site }: Trust = {},
  ): boolean {
    if (!names.has(name as string)) return false;
    const checked: Params = { ...params };
    // Screens that show several files get them in `value`.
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

  /** Opens no screens until the returned function is called, as a running task may open the next screen itself. */
  pause(): () => void {
    const kept: (() => void)[] = (waiting = []);
    return () => {
      waiting = undefined;
      kept.forEach(enter => enter());
    };
  },
};
