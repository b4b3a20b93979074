import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useMemo } from 'react';
import type { OpenScreen } from '@/services/screens';
import { barePath } from '@/services/webPages/pageAddress';

type Navigation = NavigationProp<ParamListBase>;

interface OpenRoute {
  name: string;
  params?: { uri?: string };
}

/** How many screens lie over the one that shows the admin page; 0 when none shows it. */
export function screensOver(routes: readonly OpenRoute[], path: string): number {
  const index = routes.findLastIndex(
    ({ name, params }) => name === 'CustomWebView' && barePath(params?.uri ?? '') === barePath(path),
  );
  return index < 0 ? 0 : routes.length - 1 - index;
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
      // A page can be pressed until its screen is out of sight.
      pop: (count: number) => {
        if (isOpen()) $pop(count);
      },
      screensOver: (path: string) => screensOver(inStack(navigation).getState().routes, path),
    };
  }, [navigation, own]);
}
