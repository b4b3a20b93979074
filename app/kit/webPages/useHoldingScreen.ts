import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useMemo } from 'react';
import { appShell } from '@/services/appShell';
import type { OpenScreen } from '@/services/screens';
import { barePath } from '@/services/webPages/pageAddress';
import type { RouteType } from './H5Page';

type Navigation = NavigationProp<ParamListBase>;

interface OpenRoute {
  name: string;
  params?: { uri?: string };
}

const showsPage =
  (path: string) =>
  ({ name, params }: OpenRoute) =>
    name === 'CustomWebView' && barePath(params?.uri ?? '') === barePath(path);

/** How many screens cover the newest one that shows the page of that path, or has that name. */
export function countScreensAbove(
  routes: readonly OpenRoute[],
  target: string,
  type: RouteType,
): number | undefined {
  const index = routes.findLastIndex(type === 'H5' ? showsPage(target) : ({ name }) => name === target);
  return index < 0 ? undefined : routes.length - 1 - index;
}

const inStack = (navigation: Navigation): Navigation =>
  navigation.getState().type === 'stack' ? navigation : inStack(navigation.getParent());

/** Controls the screen that holds the caller, through any number of nested tabs. Another screen may cover it by now. */
export function useHoldingScreen() {
  const navigation = useNavigation<Navigation>();
  const { key: own } = useRoute();
  return useMemo(() => {
    const isOpen = () => {
      const { type, routes } = navigation.getState();
      return type !== 'stack' || routes.some(({ key }) => key === own);
    };
    const replace: OpenScreen = (name, ...[params]) => {
      const stack = inStack(navigation);
      stack.dispatch({ ...StackActions.replace(name, params), target: stack.getState().key });
    };
    return {
      replace,
      isInterrupted: () => appShell.isInterrupted(own),
      // Users can still press something on a page while its screen closes.
      pop: (count: number) => {
        if (isOpen()) $pop(count);
      },
      /** Goes back from this very screen or tab. Screens that the page has opened stay open. */
      goBack: () => {
        const { key, type, index, routes } = navigation.getState();
        // The user may have switched to another tab meanwhile.
        if (type === 'stack' ? !isOpen() : routes[index]?.key !== own) return;
        if (index > 0) navigation.dispatch({ ...CommonActions.goBack(), target: key });
        // This screen has replaced the home tabs, so there is none below it.
        else if (type === 'stack') $pop(1);
      },
      countScreensAbove: (target: string, type: RouteType) =>
        countScreensAbove(inStack(navigation).getState().routes, target, type),
    };
  }, [navigation, own]);
}
