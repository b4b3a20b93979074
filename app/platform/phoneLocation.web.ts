import { LocationFailure } from './LocationFailure';
import type { PhoneLocation, Position } from './phoneLocation';

const DENIED = 1;
const OPTIONS: PositionOptions = { enableHighAccuracy: true, timeout: 15000, maximumAge: 10000 };
/** Some browsers tell a new position only when the phone has moved. One that is slow to tell has most likely not. */
const PATIENCE = 3000;

/** Browsers tell it over HTTPS only. On phones in the same network a place in the drawn town stands in for it. */
const TOWN: Position = { latitude: 31.23, longitude: 121.47 };

/** The browser's own record can't be spread or sent. */
const toRecord = ({ coords: { latitude, longitude } }: GeolocationPosition): Position => ({
  latitude,
  longitude,
});

const position = (options = OPTIONS) =>
  new Promise<Position>((resolve, reject) => {
    if (!window.isSecureContext) return resolve(TOWN);
    navigator.geolocation.getCurrentPosition(found => resolve(toRecord(found)), reject, options);
  });

/** Older browsers can't tell before they ask. */
async function state(): Promise<PermissionState> {
  if (!window.isSecureContext) return 'granted';
  if (!('geolocation' in navigator)) return 'denied';
  return 'permissions' in navigator
    ? (await navigator.permissions.query({ name: 'geolocation' })).state
    : 'prompt';
}

/** What the user has yet to answer. Some browsers refuse it as soon as the page asks again. */
let question: Promise<boolean> | undefined;

async function requestPermission(): Promise<boolean> {
  const answer = await state();
  if (answer !== 'prompt') return answer === 'granted';
  question ??= position()
    .then(
      () => true,
      (error: GeolocationPositionError) => error.code !== DENIED,
    )
    .finally(() => (question = undefined));
  return question;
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
  requestPermission,
  isApproximate: () => Promise.resolve(false),
  mapPosition: positionOrFailure,
  systemPosition: positionOrFailure,
};
