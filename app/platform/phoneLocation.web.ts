import { LocationFailure } from './LocationFailure';
import type { PhoneLocation, Position } from './phoneLocation';

const DENIED = 1;
const OPTIONS: PositionOptions = { enableHighAccuracy: true, timeout: 15000, maximumAge: 10000 };
/** Some browsers tell a new position only when the phone has moved. One that is slow to tell has most likely not. */
const PATIENCE = 3000;

/** The browser's own record can't be spread or sent. */
const toRecord = ({ coords: { latitude, longitude } }: GeolocationPosition): Position => ({
  latitude,
  longitude,
});

const position = (options = OPTIONS) =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(found => resolve(toRecord(found)), reject, options),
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
  position({ ...OPTIONS, timeout: PATIENCE })
    .catch(() => position({ ...OPTIONS, maximumAge: Infinity }))
    .catch(() => {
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
  isRough: () => Promise.resolve(false),
  mapPosition: positionOrFailure,
  systemPosition: positionOrFailure,
};
