import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import { AnalyticsUtil } from '@/services/reporting/AnalyticsUtil';
import { userStore } from '@/stores/userStore';
import { closeLayers } from '@/VyComponent/base/useBackButton';

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

export interface CommonModalOptions {
  /** Draws what the modal shows. */
  renderContentView: () => ReactNode;
  animationType?: 'bottom' | 'top' | 'left' | 'right' | 'popover' | 'fade';
  /** Distance of a bottom sheet from the screen's bottom; that strip is not dimmed. */
  bottomAnimHeight?: number;
  popoverTop?: number;
  popoverHeight?: number;
  coverViewOpacity?: number;
  /** False: nothing is dimmed. */
  translucent?: boolean | null;
  /** False: a tap beside the content does not close it. */
  cancelOutSide?: boolean | null;
}

/** The common modal that is shown, if any. Its screen puts itself here. */
export const commonModal: { current: { hide: (callback?: () => void) => void } | null } = { current: null };

/** Opened in place of a screen that is not part of this version. */
export const UNAVAILABLE = 'Unavailable';

/** The stack that holds every screen; the transparent common modal lies above it. */
const mainStack = () => navigationRef.getRootState()?.routes[0]?.state as NavigationState | undefined;

const isRegisteredRoute = (name: string) => mainStack()?.routeNames.includes(name) ?? false;

/** Actions go to the main stack by name, so a modal on top of it does not catch them. */
function dispatchToMain(action: NavigationAction): void {
  const main = navigationRef.isReady() ? mainStack() : undefined;
  if (main) navigationRef.dispatch({ ...action, target: main.key });
}

const known = (name: string, params?: object): [string, object | undefined] =>
  isRegisteredRoute(name) ? [name, params] : [UNAVAILABLE, { name }];

export const NavigationService = {
  /** Returns to an open screen of that name and gives it the new parameters, or opens one. */
  navigate(name: string, params?: object): void {
    const [screen, given] = known(name, params);
    dispatchToMain(CommonActions.navigate(screen, given, { pop: true }));
  },

  push(name: string, params?: object): void {
    dispatchToMain(StackActions.push(...known(name, params)));
  },

  replace(name: string, params?: object): void {
    dispatchToMain(StackActions.replace(...known(name, params)));
  },

  /** Leaves only the named screen, with nothing above it. */
  reset(name: string, params?: object): void {
    closeLayers();
    if (commonModal.current) navigationRef.dispatch(StackActions.popToTop());
    dispatchToMain(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  },

  pop(count = 1): void {
    if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count));
  },

  /** False when there is nothing to go back to. */
  goBack(): boolean {
    const possible = navigationRef.isReady() && navigationRef.canGoBack();
    if (possible) navigationRef.goBack();
    return possible;
  },

  showCommonModal(options: CommonModalOptions): void {
    if (navigationRef.isReady()) navigationRef.navigate('CommonModal', options);
  },

  hideCommonModal(callback?: () => void): void {
    commonModal.current?.hide(callback);
  },
};

let tracked = '';

/** Follows which screen is on top. The home tabs count as one screen, the common modal as none. */
export function onNavigationStateChange(state?: NavigationState): void {
  const top = state?.routes.at(-1)?.state?.routes.at(-1);
  if (!top) return;
  $debug('[Navigation] - 当前打开的页面名称为：', top.name);
  userStore.setCurrentPage(top.name);
  if (top.name === tracked) return;
  if (tracked) AnalyticsUtil.onPageEnd(tracked);
  AnalyticsUtil.onPageStart(top.name);
  tracked = top.name;
}
