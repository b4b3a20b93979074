import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

/** The screens of the shell: nothing lies below them. */
export const WITHOUT_WAY_BACK = ['InitScreen', 'Login', 'Tab'];

/** Heads the place of a screen that isn't there yet, or failed. The home tabs lead back to nothing. */
export function WayBackBar() {
  const isTab = useContext(NavigationContext)?.getParent() !== undefined;
  const { name = '' } = useContext(NavigationRouteContext) ?? {};
  return <VyTitleBar disableLeft={isTab || WITHOUT_WAY_BACK.includes(name)} />;
}
