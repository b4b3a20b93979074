import { withTimeout } from 'es-toolkit';
import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { startAmap } from './amap';
import { LocationFailure } from './LocationFailure';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface PhoneLocation {
  /** Whether the app may use the location. Never asks the user. */
  isAllowed: () => Promise<boolean>;
  /** The same, but asks users who haven't decided yet. */
  requestPermission: () => Promise<boolean>;
  /** Whether an iPhone has the separate setting 精确位置 switched off. Always false on Android. */
  isApproximate: () => Promise<boolean>;
  /** A position for the map, from the map's own location service. */
  mapPosition: () => Promise<Position>;
  /** A position from the system. */
  systemPosition: () => Promise<Position>;
}

const TIMEOUT = 15000;
const MAX_AGE = 10000;
const accuracy = Platform.OS === 'ios' ? Location.Accuracy.Highest : Location.Accuracy.Balanced;

/** Approximate locations don't count as allowed, as they are useless on a building site. */
const isPrecise = ({ granted, android, ios }: Location.LocationPermissionResponse) =>
  granted && android?.accuracy !== 'coarse' && ios?.accuracy !== 'reduced';

/** The part of a map SDK error that users can understand. English texts and links to documentation are left out. */
function detailOf(message: string): string | undefined {
  const detail = message.split('错误详细信息:').at(-1) ?? '';
  return /^[^#a-z]+(#|$)/i.test(detail) ? detail : undefined;
}

export const phoneLocation: PhoneLocation = {
  isAllowed: async () => isPrecise(await Location.getForegroundPermissionsAsync()),
  requestPermission: async () => isPrecise(await Location.requestForegroundPermissionsAsync()),
  isApproximate: async () => {
    const { granted, ios } = await Location.getForegroundPermissionsAsync();
    return granted && ios?.accuracy === 'reduced';
  },
  mapPosition: async () => {
    const amap = startAmap();
    if (!amap) throw new LocationFailure();
    return amap.getCurrentLocation().catch((error: Error) => {
      $warn('[Location]', error.message);
      throw new LocationFailure(detailOf(error.message));
    });
  },
  systemPosition: async () => {
    const known = await Location.getLastKnownPositionAsync({ maxAge: MAX_AGE });
    const { coords } =
      known ?? (await withTimeout(() => Location.getCurrentPositionAsync({ accuracy }), TIMEOUT));
    return coords;
  },
};
