/** Mocks the phone's position. Without `coords` the user has denied access to it. Returns the mock function. */
export function mockLocation(coords?: { latitude: number; longitude: number }) {
  const getCurrentPosition = jest.fn<void, Parameters<Geolocation['getCurrentPosition']>>((found, failed) =>
    coords ? found({ coords } as GeolocationPosition) : failed?.({ code: 1 } as GeolocationPositionError),
  );
  Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition }, configurable: true });
  return getCurrentPosition;
}
