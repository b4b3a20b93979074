import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { front } from '@/services/front';
import { WITHOUT_WAY_BACK } from '@/modules/component/screen/WayBackBar';
import { AnalyticsUtil } from '@/services/reporting/AnalyticsUtil';
import { userStore } from '@/stores/userStore';
import { closeLayers } from '@/VyComponent/base/useBackButton';
import { hideCommonModal, leaveCommonModal, showCommonModal } from './CommonModal';

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

front.screen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** Opened in place of a screen that is not part of this version. */
export const UNAVAILABLE = 'Unavailable';

/** The open screens. Until the first one stands there is nothing to open another on. */
const openStack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Actions go to the stack of screens itself, so that the home tabs don't catch them. They leave an open modal behind. */
function dispatchToStack(action: NavigationAction): void {
  leaveCommonModal();
  const stack = openStack();
  if (stack) navigationRef.dispatch({ ...action, target: stack.key });
}

const known = (name: string, params?: object): [string, object | undefined] =>
  openStack()?.routeNames.includes(name) ? [name, params] : [UNAVAILABLE, undefined];

/** One screen shows many web pages, and what is open there may be half filled in. */
function wouldReplacePage(name: string, params?: object): boolean {
  const { uri } = (params ?? {}) as { uri?: string };
  const top = openStack()?.routes.at(-1)?.params as { uri?: string } | undefined;
  return ['CustomWebView', 'MobileWebView'].includes(name) && uri !== undefined && uri !== top?.uri;
}

/** True where a screen has taken the place of the home tabs, which are then opened again. */
function openHomeBelow(): boolean {
  const { routes = [] } = openStack() ?? {};
  const isAlone = routes.length === 1 && !WITHOUT_WAY_BACK.includes(routes[0]!.name);
  if (isAlone) NavigationService.reset('Tab');
  return isAlone;
}

export const NavigationService = {
  /** Returns to an open screen of that name and gives it the new parameters, or opens one. */
  navigate(name: string, params?: object): void {
    if (wouldReplacePage(name, params)) return NavigationService.push(name, params);
    const [screen, given] = known(name, params);
    dispatchToStack(CommonActions.navigate(screen, given, { pop: true }));
  },

  push(name: string, params?: object): void {
    dispatchToStack(StackActions.push(...known(name, params)));
  },

  replace(name: string, params?: object): void {
    dispatchToStack(StackActions.replace(...known(name, params)));
  },

  /** Leaves only the named screen, with nothing above it. */
  reset(name: string, params?: object): void {
    closeLayers();
    dispatchToStack(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  },

  /** An open modal counts as a screen of its own. */
  pop(count = 1): void {
    if (leaveCommonModal() || openHomeBelow() || !navigationRef.isReady()) return;
    navigationRef.dispatch(StackActions.pop(count));
  },

  /** False when there is nothing to go back to. */
  goBack(): boolean {
    if (leaveCommonModal() || openHomeBelow()) return true;
    const possible = navigationRef.isReady() && navigationRef.canGoBack();
    if (possible) navigationRef.goBack();
    return possible;
  },

  showCommonModal,
  hideCommonModal,
};

let tracked = '';

/** Follows which screen is on top. The home tabs count as one. */
export function onNavigationStateChange(state?: NavigationState): void {
  const top = state?.routes.at(-1);
  if (!top) return;
  $debug('[Navigation] - 当前打开的页面名称为：', top.name);
  userStore.setCurrentPage(top.name);
  if (top.name === tracked) return;
  if (tracked) AnalyticsUtil.onPageEnd(tracked);
  AnalyticsUtil.onPageStart(top.name);
  tracked = top.name;
}
