import { NavigationContainer } from '@react-navigation/native';
import { AppUploadProvider } from '@/kit/AppUploadProvider';
import { navigationRef } from '@/navigation/NavigationService';
import { RootNavigator } from '@/navigation/RootNavigator';
import { draw } from './renderWithProviders';

/** Starts the app itself, from its first screen on. */
export const drawApp = () =>
  draw(
    <AppUploadProvider>
      <NavigationContainer ref={navigationRef}>
        <RootNavigator />
      </NavigationContainer>
    </AppUploadProvider>,
  );
