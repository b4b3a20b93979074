import { LocationFailure } from './LocationFailure';
import type { PhoneLocation, Position } from './phoneLocation';

const DENIED = 1;
const OPTIONS: PositionOptions = { enableHighAccuracy: true, timeout: 15000, maximumAge: 10000 };
/** Some browsers report a new location only once the phone moves. After this time, the last known one is used. */
const PATIENCE = 3000;

/** Browsers only report the location over HTTPS. Phones that test the app in the local network get this one instead. */
const TOWN: Position = { latitude: 31.23, longitude: 121.47 };

/** The browser's own object can't be spread or serialised. */
const toRecord = ({ coords: { latitude, longitude } }: GeolocationPosition): Position => ({
  latitude,
  longitude,
});

const position = (options = OPTIONS) =>
  new Promise<Position>((resolve, reject) => {
    if (!window.isSecureContext) return resolve(TOWN);
    navigator.geolocation.getCurrentPosition(found => resolve(toRecord(found)), reject, options);
  });

/** Older browsers don't report the permission before the user is asked. */
async function state(): Promise<PermissionState> {
  if (!window.isSecureContext) return 'granted';
  if (!('geolocation' in navigator)) return 'denied';
  return 'permissions' in navigator
    ? (await navigator.permissions.query({ name: 'geolocation' })).state
    : 'prompt';
}

/** The pending question to the user. Some browsers refuse the location if the page asks again before the answer. */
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

/** Browsers ask the user by themselves once a page requests the location. */
export const phoneLocation: PhoneLocation = {
  isAllowed: async () => (await state()) === 'granted',
  requestPermission,
  isApproximate: () => Promise.resolve(false),
  mapPosition: positionOrFailure,
  systemPosition: positionOrFailure,
};
