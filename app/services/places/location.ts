import { phoneLocation, type Position } from '@/platform/phoneLocation';

const REFUSED = '请开启APP定位权限！';
const ROUGH = '请在系统设置的APP定位权限中打开“精确位置”！';

/** Whether the app may read the position. Never asks the user. */
export const checkPermissions = () => phoneLocation.isAllowed();

/** Asks for the position if need be; nothing when asking failed. */
const requestPermission = (): Promise<boolean | undefined> =>
  phoneLocation.requestPermission().catch(error => $warn('[Location]', error) as undefined);

/** Asks for the position if need be, and tells a user who refuses what is missing. */
export async function getLocationPermission(): Promise<boolean> {
  const isAllowed = await requestPermission();
  if (!isAllowed) $toast(isAllowed === false && (await phoneLocation.isApproximate()) ? ROUGH : REFUSED);
  return !!isAllowed;
}

/** Where the phone is, on the map; nothing when the user refuses. Fails with a LocationFailure. */
export async function getAmapGeolocation(): Promise<Position | undefined> {
  return (await getLocationPermission()) ? phoneLocation.mapPosition() : undefined;
}

/** Where the phone is, by the system's own measure; nothing when the user refuses. @public */
export async function getLocation(): Promise<Position | undefined> {
  if (!(await getLocationPermission())) return undefined;
  try {
    return await phoneLocation.systemPosition();
  } catch (error) {
    $error('error---', error);
    throw error;
  }
}
