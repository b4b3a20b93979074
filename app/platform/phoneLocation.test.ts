import { phoneLocation } from './phoneLocation.web';

test('asks the user only once if the location is requested again before they answer', async () => {
  const getCurrentPosition = jest.fn<void, [PositionCallback]>();
  Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition }, configurable: true });

  const answers = [phoneLocation.requestPermission(), phoneLocation.requestPermission()];
  await new Promise(setImmediate);
  expect(getCurrentPosition).toHaveBeenCalledTimes(1);

  getCurrentPosition.mock.calls[0]![0]({ coords: {} } as GeolocationPosition);
  expect(await Promise.all(answers)).toEqual([true, true]);
});
