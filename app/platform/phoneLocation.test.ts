import { phoneLocation, watchPosition } from './phoneLocation.web';

test('the user is asked once, whatever else wants the position meanwhile', async () => {
  const geolocation = { getCurrentPosition: jest.fn(), watchPosition: jest.fn(), clearWatch: jest.fn() };
  Object.defineProperty(navigator, 'geolocation', { value: geolocation, configurable: true });

  watchPosition(jest.fn());
  const answer = phoneLocation.ask();
  await new Promise(setImmediate);
  expect(geolocation.getCurrentPosition).toHaveBeenCalledTimes(1);
  expect(geolocation.watchPosition).not.toHaveBeenCalled();

  const [[found]] = geolocation.getCurrentPosition.mock.calls as [[PositionCallback]];
  found({ coords: { latitude: 31.2, longitude: 121.5 } } as GeolocationPosition);
  expect(await answer).toBe(true);
  expect(geolocation.watchPosition).toHaveBeenCalled();
});
