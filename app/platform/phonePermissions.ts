import { Camera } from 'expo-camera';
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';

export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
}

type Ask = () => Promise<Answer>;

const camera: [check: Ask, request: Ask] = [
  Camera.getCameraPermissionsAsync,
  Camera.requestCameraPermissionsAsync,
];
const location: typeof camera = [
  Location.getForegroundPermissionsAsync,
  Location.requestForegroundPermissionsAsync,
];
const photos: typeof camera = [
  () => ImagePicker.getMediaLibraryPermissionsAsync(),
  () => ImagePicker.requestMediaLibraryPermissionsAsync(),
];

/** The permissions that this app uses, under their names on Android and iOS. */
const PERMISSIONS: Record<string, typeof camera> = {
  CAMERA: camera,
  ACCESS_FINE_LOCATION: location,
  ACCESS_COARSE_LOCATION: location,
  LOCATION_WHEN_IN_USE: location,
  READ_MEDIA_IMAGES: photos,
  PHOTO_LIBRARY: photos,
};

async function statusOf(name: string, how: 'check' | 'request'): Promise<PermissionStatus> {
  if (!Object.hasOwn(PERMISSIONS, name)) return 'unavailable';
  const [check, request] = PERMISSIONS[name]!;
  const { granted, canAskAgain } = await (how === 'check' ? check : request)();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Whether the app may use the camera, the location or the photos. `request` asks the user first. */
export async function phonePermissions(
  names: string[],
  how: 'check' | 'request',
): Promise<Record<string, PermissionStatus>> {
  const statuses: Record<string, PermissionStatus> = {};
  // One question at a time.
  for (const name of names) statuses[name] = await statusOf(name, how);
  return statuses;
}
