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

/** How many screens lie over the newest one that shows the page of that path, or has that name. */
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

/** The screen that holds the caller, however many tabs lie between. Another one may cover it by now. */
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
      // A page can be pressed until its screen is out of sight.
      pop: (count: number) => {
        if (isOpen()) $pop(count);
      },
      /** One step back from this very screen or tab: what the page has opened stays. */
      goBack: () => {
        const { key, type, index, routes } = navigation.getState();
        // The user may have gone to another tab since.
        if (type === 'stack' ? !isOpen() : routes[index]?.key !== own) return;
        if (index > 0) navigation.dispatch({ ...CommonActions.goBack(), target: key });
        // It stands in the place of the home tabs.
        else if (type === 'stack') $pop(1);
      },
      countScreensAbove: (target: string, type: RouteType) =>
        countScreensAbove(inStack(navigation).getState().routes, target, type),
    };
  }, [navigation, own]);
}
