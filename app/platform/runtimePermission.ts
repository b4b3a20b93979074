import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

export type PermissionName = keyof typeof PermissionsAndroid.PERMISSIONS;

const permission = (name: PermissionName) => PermissionsAndroid.PERMISSIONS[name];

/** Since Android 13, apps can save files without this permission, and requests for it are always refused. */
const isNeeded = (name: PermissionName) =>
  Platform.OS === 'android' && !(name === 'WRITE_EXTERNAL_STORAGE' && Platform.Version >= 33);

/** Permissions that Android asks the user for while the app runs. iOS asks by itself, at first use. */
export const runtimePermission = {
  isHeld: async (name: PermissionName): Promise<boolean> =>
    !isNeeded(name) || PermissionsAndroid.check(permission(name)),
  /** Resolves with the system's answer; the rationale is shown to users who refused before. */
  request: (name: PermissionName, rationale: Rationale): Promise<string> =>
    PermissionsAndroid.request(permission(name), rationale),
};
