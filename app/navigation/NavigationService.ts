import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { isEqual, omitBy } from 'es-toolkit';
import { appShell } from '@/services/appShell';
import { refetchInFront } from '@/kit/screen/recordChanges';
import { isReadOnly } from '@/kit/screen/readOnlyScreens';
import { WITHOUT_WAY_BACK } from '@/kit/screen/WayBackBar';
import { AnalyticsUtil } from '@/services/reporting/AnalyticsUtil';
import { userStore } from '@/stores/userStore';
import { closeLayers } from '@/VyComponent/base/useBackButton';
import { hideCommonModal, removeCommonModal, showCommonModal } from './CommonModal';

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

interface OpenRoute {
  key?: string;
  /** The tabs in it. */
  state?: { routes: readonly OpenRoute[] };
}

const containsScreen = ({ key, state }: OpenRoute, screen: string): boolean =>
  key === screen || !!state?.routes.some(tab => containsScreen(tab, screen));

appShell.currentScreenId = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
appShell.interrupt = (name, ...[params]) => NavigationService.interrupt(name, params);
appShell.isInterrupted = screen => {
  const { routes = [], belowInterruption = 0 } = openStack() ?? {};
  return routes
    .slice(0, belowInterruption)
    .some(route => route.name !== HOME && containsScreen(route, screen));
};

/** Opened in place of a screen that is not part of this version. */
export const UNAVAILABLE = 'Unavailable';

/** The home tabs are never done with, whatever comes. */
const HOME = 'Tab';

/** How many screens lay open, each time that something came from outside. */
let interruptions: number[] = [];

/**
 * The open screens, and how many of them wait below the last one that came from outside: a form among them may be half
 * filled in. Until the first screen stands there is nothing to open another on.
 */
function openStack() {
  const stack = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  // Whoever is back among them goes on from there.
  interruptions = interruptions.filter(count => count < (stack?.routes.length ?? 0));
  return stack && { ...stack, belowInterruption: interruptions.at(-1) ?? 0 };
}

/** Actions go to the stack of screens itself, so that the home tabs don't catch them. They leave an open modal behind. */
function dispatchToStack(action: NavigationAction): void {
  removeCommonModal();
  const stack = openStack();
  if (stack) navigationRef.dispatch({ ...action, target: stack.key });
}

const resolveRoute = (name: string, params?: object): [string, object | undefined] =>
  openStack()?.routeNames.includes(name) ? [name, params] : [UNAVAILABLE, undefined];

/** One screen shows many web pages, and what is open there may be half filled in. */
function wouldReplacePage(name: string, params?: object): boolean {
  const { uri } = (params ?? {}) as { uri?: string };
  const top = openStack()?.routes.at(-1)?.params as { uri?: string } | undefined;
  return ['CustomWebView', 'MobileWebView'].includes(name) && uri !== undefined && uri !== top?.uri;
}

/** No way on leads back to what waits, but the one home. */
function isBelowInterruption(name: string): boolean {
  const { routes = [], belowInterruption = 0 } = openStack() ?? {};
  const index = routes.findLastIndex(route => route.name === name);
  return index >= 0 && index < belowInterruption && name !== HOME;
}

/**
 * What came from outside before the last time is done with, if the user has only read there: the way back would grow with
 * each notification. What they read now stays, and so does all that takes something in.
 */
function closeReadScreens(): void {
  const { key, routes = [], belowInterruption = 0 } = openStack() ?? {};
  const former = interruptions.at(-2);
  const readScreens = former ? routes.slice(former, belowInterruption) : [];
  const last = readScreens.at(-1);
  if (!last || !readScreens.every(route => isReadOnly(screen => containsScreen(route, screen)))) return;
  interruptions.pop();
  navigationRef.dispatch({ ...StackActions.pop(readScreens.length), source: last.key, target: key });
}

/** What a screen was asked to show. A notification names the screen itself as well. */
const contentParams = (params: object = {}) =>
  omitBy(
    params as Record<string, unknown>,
    (value, key) => key === 'pageName' || value === undefined || typeof value === 'function',
  );

/** True where a screen has taken the place of the home tabs, which are then opened again. */
function openHomeBelow(): boolean {
  const { routes = [] } = openStack() ?? {};
  const isAlone = routes.length === 1 && !WITHOUT_WAY_BACK.includes(routes[0]!.name);
  if (isAlone) NavigationService.reset(HOME);
  return isAlone;
}

export const NavigationService = {
  /** Returns to an open screen of that name and gives it the new parameters, or opens one. */
  navigate(name: string, params?: object): void {
    if (wouldReplacePage(name, params) || isBelowInterruption(name))
      return NavigationService.push(name, params);
    const [screen, given] = resolveRoute(name, params);
    dispatchToStack(CommonActions.navigate(screen, given, { pop: true }));
  },

  push(name: string, params?: object): void {
    dispatchToStack(StackActions.push(...resolveRoute(name, params)));
  },

  /** For what comes from outside: opens above all that is there, unless the screen in front shows that very record. */
  interrupt(name: string, params?: object): void {
    const { key, routes = [] } = openStack() ?? {};
    // It may have waited for a task that found the login lost.
    if (routes[0]?.name === 'Login') return;
    const top = routes.at(-1);
    if (top?.name === name && isEqual(contentParams(top.params), contentParams(params))) {
      // Opened with the same once more, it goes back to the tab that was asked for.
      if (top.params)
        navigationRef.dispatch({ ...CommonActions.setParams(top.params), source: top.key, target: key });
      return refetchInFront();
    }
    closeLayers();
    closeReadScreens();
    const below = openStack()?.routes.length ?? 0;
    NavigationService.push(name, params);
    interruptions.push(below);
  },

  replace(name: string, params?: object): void {
    dispatchToStack(StackActions.replace(...resolveRoute(name, params)));
  },

  /** Leaves only the named screen, with nothing above it. */
  reset(name: string, params?: object): void {
    closeLayers();
    dispatchToStack(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  },

  /** An open modal counts as a screen of its own. */
  pop(count = 1): void {
    if (removeCommonModal() || openHomeBelow()) return;
    const { routes = [], belowInterruption = 0 } = openStack() ?? {};
    if (routes.length)
      navigationRef.dispatch(StackActions.pop(Math.min(count, routes.length - belowInterruption)));
  },

  /** False when there is nothing to go back to. */
  goBack(): boolean {
    if (removeCommonModal() || openHomeBelow()) return true;
    const possible = navigationRef.isReady() && navigationRef.canGoBack();
    if (possible) navigationRef.goBack();
    return possible;
  },

  showCommonModal,
  hideCommonModal,
};

let trackedScreen = '';

/** Follows which screen is on top. The home tabs count as one. */
export function onNavigationStateChange(state?: NavigationState): void {
  const top = state?.routes.at(-1);
  if (!top) return;
  $debug('[Navigation] - 当前打开的页面名称为：', top.name);
  userStore.setCurrentPage(top.name);
  if (top.name === trackedScreen) return;
  if (trackedScreen) AnalyticsUtil.onPageEnd(trackedScreen);
  AnalyticsUtil.onPageStart(top.name);
  trackedScreen = top.name;
}
