/** Where the phone is; without a position the user has refused to tell. Gives the mock that is asked. */
export function mockLocation(coords?: { latitude: number; longitude: number }) {
  const getCurrentPosition = jest.fn<void, Parameters<Geolocation['getCurrentPosition']>>((found, failed) =>
    coords ? found({ coords } as GeolocationPosition) : failed?.({ code: 1 } as GeolocationPositionError),
  );
  Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition }, configurable: true });
  return getCurrentPosition;
}
