import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

/** The screens at the bottom of the back stack. */
export const WITHOUT_WAY_BACK = ['InitScreen', 'Login', 'Tab'];

/** The title bar of a screen that is still loading or has failed. It lacks the back button if there is no way back. */
export function WayBackBar() {
  const isTab = useContext(NavigationContext)?.getParent() !== undefined;
  const { name = '' } = useContext(NavigationRouteContext) ?? {};
  return <VyTitleBar disableLeft={isTab || WITHOUT_WAY_BACK.includes(name)} />;
}
