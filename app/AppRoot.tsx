import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LoadingToastProvider } from '@/VyComponent/base/LoadingToastProvider';
import { ViewImageProvider } from '@/VyComponent/base/ViewImageProvider';
import { color } from '@/VyComponent/base/theme';
import { Watermark } from '@/VyComponent/base/Watermark';
import { setAndroidChannel } from './config/env';
import { startCapture } from './debugging/capture';
import { DebugConsoleButton } from './debugging/DebugConsoleButton';
import { PickerProvider } from './form/choosers/PickerProvider';
import { AddressSelectorProvider } from './form/regions/AddressSelectorProvider';
import './globals';
import { HotUpdateProgress } from './HotUpdateProgress';
import { AppUploadProvider } from './kit/AppUploadProvider';
import { ViewShareModelProvider } from './kit/share/ViewShareModelProvider';
import { appRoutes } from './navigation/appRoutes';
import { watchLinks } from './navigation/links';
import { navigationRef, NavigationService, onNavigationStateChange } from './navigation/NavigationService';
import { RootNavigator } from './navigation/RootNavigator';
import { onBackButton } from './platform/backButton';
import { startMetrics } from './platform/window';
import { device } from './platform/device';
import { featureScreens } from './services/featureScreens';
import { PushUtil } from './services/messages/PushUtil';
import { connectSession } from './services/start/session';
import { checkServerOnce } from './services/start/startup';
import { StorageUtil } from './services/phone/StorageUtil';

/** Computed here instead of imported, so that the bundler can drop test-only code from production builds. */
const isTestBuild = (process.env.EXPO_PUBLIC_ENV || 'prod') !== 'prod';

if (isTestBuild) startCapture();
// Push messages stay off until the user has signed in and given their consent.
PushUtil.setAuth(false);
connectSession();
void checkServerOnce();
watchLinks();
// Registered before all other listeners, so it is asked last: the newest one gets a press first.
onBackButton(NavigationService.goBack);
Object.keys(appRoutes).forEach(name => featureScreens.add(name));
// The flag is still set if the app was closed while the CRM tab (Diduda) was open.
StorageUtil.setItem('diduda_tab_flag', { inDidudaTab: false });
// Screens pass callbacks in their parameters. That would only matter if the app restored saved navigation state.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/** The background of screens that don't set their own. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: color.bg_secondary } };

interface LaunchProperties {
  /** The distribution channel of an Android package. */
  channel?: string;
}

export function AppRoot({ channel }: LaunchProperties) {
  useEffect(() => {
    $log('[initialAppProps]App初始化参数channel：', channel);
    if (channel && device.system === 'android') setAndroidChannel(channel);
  }, [channel]);

  return (
    <SafeAreaProvider initialMetrics={startMetrics}>
      <AppUploadProvider>
        <LoadingToastProvider>
          <PickerProvider>
            <ViewShareModelProvider>
              <AddressSelectorProvider>
                <ViewImageProvider>
                  <NavigationContainer
                    ref={navigationRef}
                    theme={theme}
                    // Otherwise the browser's tab would show the screens' internal names.
                    documentTitle={{ enabled: false }}
                    onReady={() => onNavigationStateChange(navigationRef.getRootState())}
                    onStateChange={onNavigationStateChange}
                  >
                    <RootNavigator />
                    <Watermark />
                  </NavigationContainer>
                  <HotUpdateProgress />
                </ViewImageProvider>
                {isTestBuild && <DebugConsoleButton />}
              </AddressSelectorProvider>
            </ViewShareModelProvider>
          </PickerProvider>
        </LoadingToastProvider>
      </AppUploadProvider>
    </SafeAreaProvider>
  );
}
