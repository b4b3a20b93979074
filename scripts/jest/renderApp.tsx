import { NavigationContainer } from '@react-navigation/native';
import { AppUploadProvider } from '@/kit/AppUploadProvider';
import { navigationRef } from '@/navigation/NavigationService';
import { RootNavigator } from '@/navigation/RootNavigator';
import { renderWithProviders } from './renderWithProviders';

/** Starts the app itself, from its first screen on. */
export const renderApp = () =>
  renderWithProviders(
    <AppUploadProvider>
      <NavigationContainer ref={navigationRef}>
        <RootNavigator />
      </NavigationContainer>
    </AppUploadProvider>,
  );
