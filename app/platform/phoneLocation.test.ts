import { phoneLocation } from './phoneLocation.web';

test('the user is asked once, whatever else wants the position meanwhile', async () => {
  const getCurrentPosition = jest.fn<void, [PositionCallback]>();
  Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition }, configurable: true });

  const answers = [phoneLocation.requestPermission(), phoneLocation.requestPermission()];
  await new Promise(setImmediate);
  expect(getCurrentPosition).toHaveBeenCalledTimes(1);

  getCurrentPosition.mock.calls[0]![0]({ coords: {} } as GeolocationPosition);
  expect(await Promise.all(answers)).toEqual([true, true]);
});
