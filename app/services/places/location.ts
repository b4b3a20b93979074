import { phoneLocation, type Position } from '@/platform/phoneLocation';

const REFUSED = '请开启APP定位权限！';
const ROUGH = '请在系统设置的APP定位权限中打开“精确位置”！';

/** Whether the app may use the location. Never asks the user. */
export const checkPermissions = () => phoneLocation.isAllowed();

/** Asks for the permission if necessary. Resolves to undefined if that fails. */
const requestPermission = (): Promise<boolean | undefined> =>
  phoneLocation.requestPermission().catch(error => $warn('[Location]', error) as undefined);

/** Asks for the permission if necessary. If the user refuses, a toast says what is missing. */
export async function getLocationPermission(): Promise<boolean> {
  const isAllowed = await requestPermission();
  if (!isAllowed) $toast(isAllowed === false && (await phoneLocation.isApproximate()) ? ROUGH : REFUSED);
  return !!isAllowed;
}

/** The phone's location from the map SDK, or undefined if the user refuses. Rejects with a LocationFailure. */
export async function getAmapGeolocation(): Promise<Position | undefined> {
  return (await getLocationPermission()) ? phoneLocation.mapPosition() : undefined;
}

/** The phone's location from the system, or undefined if the user refuses. @public */
export async function getLocation(): Promise<Position | undefined> {
  if (!(await getLocationPermission())) return undefined;
  try {
    return await phoneLocation.systemPosition();
  } catch (error) {
    $error('error---', error);
    throw error;
  }
}
