import { LocationFailure } from './LocationFailure';
import type { PhoneLocation, Position } from './phoneLocation';

const DENIED = 1;
/** A browser tells a fresh position only when the phone has moved, so a recent one must do. */
const OPTIONS = { enableHighAccuracy: true, timeout: 15000, maximumAge: 10000 };

/** The browser's own record can't be spread or sent. */
const toRecord = ({ coords: { latitude, longitude } }: GeolocationPosition): Position => ({
  latitude,
  longitude,
});

const position = () =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(found => resolve(toRecord(found)), reject, OPTIONS),
  );

/** Reports where the phone is, now and whenever it moves, until the returned function is called. */
export function watchPosition(report: (position: Position) => void): () => void {
  if (!('geolocation' in navigator)) return () => undefined;
  const watch = navigator.geolocation.watchPosition(found => report(toRecord(found)), undefined, OPTIONS);
  return () => navigator.geolocation.clearWatch(watch);
}

/** Older browsers can't tell before they ask. */
async function state(): Promise<PermissionState> {
  if (!('geolocation' in navigator)) return 'denied';
  return 'permissions' in navigator
    ? (await navigator.permissions.query({ name: 'geolocation' })).state
    : 'prompt';
}

const positionOrFailure = () =>
  position().catch(() => {
    throw new LocationFailure('浏览器无法获取当前位置');
  });

/** A browser asks by itself once a page wants the position. */
export const phoneLocation: PhoneLocation = {
  isAllowed: async () => (await state()) === 'granted',
  ask: async () => {
    const answer = await state();
    if (answer !== 'prompt') return answer === 'granted';
    return position().then(
      () => true,
      (error: GeolocationPositionError) => error.code !== DENIED,
    );
  },
  mapPosition: positionOrFailure,
  systemPosition: positionOrFailure,
};
