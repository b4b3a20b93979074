import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export interface DeviceInfo {
  system: 'ios' | 'android' | 'web';
  /** The system's own name, as the server logs it. */
  systemName: string;
  model: string;
  appName: string;
  appVersion: string;
  /** A permanent id of this phone. */
  id: () => Promise<string>;
}

export const device: DeviceInfo = {
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  systemName: Device.osName ?? '',
  model: Device.modelName ?? '',
  appName: Application.applicationName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  id: async () =>
    Platform.OS === 'ios' ? ((await Application.getIosIdForVendorAsync()) ?? '') : Application.getAndroidId(),
};
