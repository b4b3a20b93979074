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
/** Lets time pass. What was on its way arrives first, so that its own time counts from then. */
export async function advanceTime(milliseconds = 0): Promise<void> {
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
}

/** The names of the open screens. */
export const openScreenNames = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** Opens a screen by its route, over an empty one, for a user of a gateway of their own. The clock is a fake one. */
export async function openScreen<Name extends FeatureScreen>(
  name: Name,
  params?: Partial<Screens[Name]>,
  mobile?: string,
): Promise<Connection> {
  // Some time after the last test: the app drops a toast that it has shown less than two seconds ago.
  jest.useFakeTimers({ now: Date.now() + 10_000 });
  const gateway = await signedIn(mobile);
  // What would have taken them away ended with the last test.
  toastState.hide();
  loadingState.hide();
  // What the last test made of requests and replies was for that test alone.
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
