import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { ScreenGuard } from '@/kit/screen/ScreenGuard';
import { Login } from '@/modules/user/pages/Login/Login';
import { appRoutes } from './appRoutes';
import { HomeTabs } from './HomeTabs';
import { InitScreen } from './InitScreen';
import { UNAVAILABLE } from './NavigationService';
import { Unavailable } from './Unavailable';

const Stack = createNativeStackNavigator();

const layout = ({ children }: { children: ReactElement }) => <ScreenGuard>{children}</ScreenGuard>;

const SLIDE: NativeStackNavigationOptions = { animation: 'slide_from_right' };

/** Screens that differ from the slide of all others. */
const ownOptions: Record<string, NativeStackNavigationOptions> = {
  // The camera comes over the screen that opened it. As a modal one it would make sheets of all that open from it.
  QRCodeScanner: { animation: 'fade' },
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
