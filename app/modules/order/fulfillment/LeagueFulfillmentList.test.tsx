import { signedIn } from '@gateway/signedIn';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { LeagueFulfillmentList } from './LeagueFulfillmentList';

const Stack = createNativeStackNavigator();

test('for a joint venture, 增加机手 opens its own screen for choosing machine operators', async () => {
  jest.useFakeTimers();
  const { model } = await signedIn('13800000002');
  const orderOf = (device: { subletId: string }) =>
    model.tenantOrders.all.find(({ subletId }) => subletId === device.subletId);
  const device = model.serviceDevices.all.find(
    one => one.status === 'RENTING' && one.operators.length && orderOf(one),
  )!;
  const { id, merchantId } = orderOf(device)!;
  const navigate = jest.spyOn(globalThis, '$navigate').mockReturnValue(undefined);
  const Screen = () => <LeagueFulfillmentList id={id} orderType="tenant" tenantId={merchantId} />;
  renderWithProviders(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Devices" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await advanceTime(500);
  fireEvent.press(screen.getAllByText('增加机手')[0]!);
  expect(navigate).toHaveBeenCalledWith('LeagueFulfillmentSelectOperater', {
    tenantId: merchantId,
    serviceDeviceId: device.id,
  });
});
