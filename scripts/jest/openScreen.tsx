import { type Connection } from '@gateway/connectGateway';
import { signedIn } from '@gateway/signedIn';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { http } from '@/api/fetchFactory';
import { ViewShareModelProvider } from '@/kit/share/ViewShareModelProvider';
import { appRoutes } from '@/navigation/appRoutes';
import { navigationRef, NavigationService } from '@/navigation/NavigationService';
import { loadingState } from '@/services/notices/loading';
import { toastState } from '@/services/notices/toast';
import type { FeatureScreen, Screens } from '@/services/screens';
import { renderWithProviders } from './renderWithProviders';

const Stack = createNativeStackNavigator();

const Start = () => null;
/** Lets time pass. Pending responses arrive first, so that timers which they start run for the whole time. */
export async function advanceTime(milliseconds = 0): Promise<void> {
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
}

/** The names of the open screens. */
export const openScreenNames = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** Opens a screen above an empty one, for a user who is signed in to a new gateway. The clock is a fake one. */
export async function openScreen<Name extends FeatureScreen>(
  name: Name,
  params?: Partial<Screens[Name]>,
  mobile?: string,
): Promise<Connection> {
  // Well after the last test, as the app doesn't repeat a toast within two seconds.
  jest.useFakeTimers({ now: Date.now() + 10_000 });
  const gateway = await signedIn(mobile);
  // The timers that would have hidden these ended with the last test.
  toastState.hide();
  loadingState.hide();
  // The last test may have left interceptors behind.
  http.interceptors.request.clear();
  http.interceptors.response.clear();
  renderWithProviders(
    <ViewShareModelProvider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Start" component={Start} />
          {Object.entries(appRoutes).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </ViewShareModelProvider>,
  );
  act(() => NavigationService.navigate(name, params));
  await advanceTime(500);
  return gateway;
}
