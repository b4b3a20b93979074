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

/** The options of screens that don't slide in like all others. */
const ownOptions: Record<string, NativeStackNavigationOptions> = {
  // This scanner isn't a modal, because all screens that are opened from a modal appear as sheets.
  QRCodeScanner: { animation: 'fade' },
};

/** All screens. With `getComponent`, the app's start only runs the code of the screen that it shows. */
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
