import { useIsFocused } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { ScreenGuard } from '@/modules/component/screen/ScreenGuard';
import { Login } from '@/modules/user/pages/Login/Login';
import { Notices } from '@/VyComponent/base/Notices';
import { appRoutes } from './appRoutes';
import { HomeTabs } from './HomeTabs';
import { InitScreen } from './InitScreen';
import { UNAVAILABLE } from './NavigationService';
import { Unavailable } from './Unavailable';

const Stack = createNativeStackNavigator();

interface ScreenLayoutProps {
  children: ReactElement;
  options: NativeStackNavigationOptions;
}

const layout = ({ children, options }: ScreenLayoutProps) => (
  <>
    <ScreenGuard>{children}</ScreenGuard>
    {options.presentation === 'transparentModal' && <NoticesInFront />}
  </>
);

/** On an iPhone such a screen is a window of its own, above the toasts of the rest of the app. */
const NoticesInFront = () => useIsFocused() && <Notices />;

const SLIDE: NativeStackNavigationOptions = { animation: 'slide_from_right' };

/** Screens that differ from the slide of all others. */
const ownOptions: Record<string, NativeStackNavigationOptions> = {
  // The camera lies over the screen that opened it.
  QRCodeScanner: { presentation: 'transparentModal', animation: 'fade' },
};

/** All screens. Those of the shell are named by functions, so that a start runs only the one it shows. */
export const RootNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={layout}>
    <Stack.Screen name="InitScreen" getComponent={() => InitScreen} />
    <Stack.Screen name="Login" getComponent={() => Login} options={{ animation: 'fade' }} />
    <Stack.Screen name="Tab" getComponent={() => HomeTabs} />
    {Object.entries(appRoutes).map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component} options={ownOptions[name] ?? SLIDE} />
    ))}
    <Stack.Screen name={UNAVAILABLE} getComponent={() => Unavailable} options={SLIDE} />
  </Stack.Navigator>
);
