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
import { CommonModal } from './CommonModal';
import { HomeTabs } from './HomeTabs';
import { InitScreen } from './InitScreen';
import { UNAVAILABLE } from './NavigationService';
import { Unavailable } from './Unavailable';

const Root = createNativeStackNavigator();
const Main = createNativeStackNavigator();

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

/** The shell's own screens are named by functions, so that a start runs only the one it shows. */
const MainStack = () => (
  <Main.Navigator screenOptions={{ headerShown: false }} screenLayout={layout}>
    <Main.Screen name="InitScreen" getComponent={() => InitScreen} />
    <Main.Screen name="Login" getComponent={() => Login} options={{ animation: 'fade' }} />
    <Main.Screen name="Tab" getComponent={() => HomeTabs} />
    {Object.entries(appRoutes).map(([name, component]) => (
      <Main.Screen key={name} name={name} component={component} options={ownOptions[name] ?? SLIDE} />
    ))}
    <Main.Screen name={UNAVAILABLE} getComponent={() => Unavailable} options={SLIDE} />
  </Main.Navigator>
);

/** The whole app, and above it the one transparent screen that shows dialogs. */
export const RootNavigator = () => (
  <Root.Navigator screenOptions={{ headerShown: false }} screenLayout={layout}>
    <Root.Screen name="Main" component={MainStack} />
    <Root.Screen
      name="CommonModal"
      component={CommonModal}
      options={{ presentation: 'transparentModal', animation: 'none' }}
    />
  </Root.Navigator>
);
