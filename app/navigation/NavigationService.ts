import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { isEqual, omitBy } from 'es-toolkit';
import { appShell } from '@/services/appShell';
import { refetchAfterReturn, refetchInFront } from '@/kit/screen/recordChanges';
import { isReadOnly } from '@/kit/screen/readOnlyScreens';
import { WITHOUT_WAY_BACK } from '@/kit/screen/WayBackBar';
import { AnalyticsUtil } from '@/services/reporting/AnalyticsUtil';
import { userStore } from '@/stores/userStore';
import { closeLayers } from '@/VyComponent/base/useCloseOnBack';
import { hideCommonModal, removeCommonModal, showCommonModal } from './CommonModal';

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

interface OpenRoute {
  key?: string;
  /** The tabs inside the screen, if it has any. */
  state?: { routes: readonly OpenRoute[] };
}

const containsScreen = ({ key, state }: OpenRoute, screen: string): boolean =>
  key === screen || !!state?.routes.some(tab => containsScreen(tab, screen));

appShell.currentScreenId = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
appShell.topScreenId = () => openStack()?.routes.at(-1)?.key;
appShell.interrupt = (name, ...[params]) => NavigationService.interrupt(name, params);
appShell.refetchAfterReturn = refetchAfterReturn;
appShell.isInterrupted = screen => {
  const { routes = [], belowInterruption = 0 } = openStack() ?? {};
  return routes
    .slice(0, belowInterruption)
    .some(route => route.name !== HOME && containsScreen(route, screen));
};

/** The screen that opens instead of one that this version doesn't have. */
export const UNAVAILABLE = 'Unavailable';

/** The home tabs. `navigate` returns to them even from above an interruption. */
const HOME = 'Tab';

/** For each interruption, a screen opened by a notification or a link: how many screens were open below it. */
let interruptions: number[] = [];

/**
 * The open screens. `belowInterruption` is the number of those below the last interruption, which may include a
 * half-completed form. Undefined until the first screen is mounted.
 */
function openStack() {
  const stack = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  // An interruption is over once the user is back on the screens below it.
  interruptions = interruptions.filter(count => count < (stack?.routes.length ?? 0));
  return stack && { ...stack, belowInterruption: interruptions.at(-1) ?? 0 };
}

/** Sends actions to the root stack, because the home tabs would handle them otherwise. Closes an open modal first. */
function dispatchToStack(action: NavigationAction): void {
  removeCommonModal();
  const stack = openStack();
  if (stack) navigationRef.dispatch({ ...action, target: stack.key });
}

const resolveRoute = (name: string, params?: object): [string, object | undefined] =>
  openStack()?.routeNames.includes(name) ? [name, params] : [UNAVAILABLE, undefined];

/** All web pages share one screen: opening another one there would discard the user's input. */
function wouldReplacePage(name: string, params?: object): boolean {
  const { uri } = (params ?? {}) as { uri?: string };
  const top = openStack()?.routes.at(-1)?.params as { uri?: string } | undefined;
  return ['CustomWebView', 'MobileWebView'].includes(name) && uri !== undefined && uri !== top?.uri;
}

/** Whether the screen is open below an interruption, so that `navigate` must not return to it. */
function isBelowInterruption(name: string): boolean {
  const { routes = [], belowInterruption = 0 } = openStack() ?? {};
  const index = routes.findLastIndex(route => route.name === name);
  return index >= 0 && index < belowInterruption && name !== HOME;
}

/**
 * Keeps the back stack from growing with each notification. Before a new interruption, closes the screens of the last
 * but one, if the user has only read them. Those of the last one stay, because the user is reading them now.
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

/** The parameters that say what a screen shows. Notifications also include the screen's name, which doesn't count. */
const contentParams = (params: object = {}) =>
  omitBy(
    params as Record<string, unknown>,
    (value, key) => key === 'pageName' || value === undefined || typeof value === 'function',
  );

/** If the only open screen replaced the home tabs, opens them again and returns true. */
function openHomeBelow(): boolean {
  const { routes = [] } = openStack() ?? {};
  const isAlone = routes.length === 1 && !WITHOUT_WAY_BACK.includes(routes[0]!.name);
  if (isAlone) NavigationService.reset(HOME);
  return isAlone;
}

export const NavigationService = {
  /** Returns to an open screen with that name and passes the new parameters, or opens a new one. */
  navigate(name: string, params?: object): void {
    if (wouldReplacePage(name, params) || isBelowInterruption(name))
      return NavigationService.push(name, params);
    const [screen, given] = resolveRoute(name, params);
    dispatchToStack(CommonActions.navigate(screen, given, { pop: true }));
  },

  push(name: string, params?: object): void {
    dispatchToStack(StackActions.push(...resolveRoute(name, params)));
  },

  /** Opens a screen for a notification or a link, above all others. Reloads the one in front if it shows the same. */
  interrupt(name: string, params?: object): void {
    const { key, routes = [] } = openStack() ?? {};
    // The notification may have waited for a task that failed because the session expired.
    if (routes[0]?.name === 'Login') return;
    const top = routes.at(-1);
    if (top?.name === name && isEqual(contentParams(top.params), contentParams(params))) {
      // Passing the same parameters again makes the screen return to the tab that they ask for.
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

  /** Opens the named screen and closes everything else, including dialogs. */
  reset(name: string, params?: object): void {
    closeLayers();
    dispatchToStack(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  },

  /** Closes that many screens, but none below an interruption. If a modal is open, this closes only the modal. */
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

/** Reports which screen is in front to the user store and to analytics. The home tabs count as one screen. */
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
