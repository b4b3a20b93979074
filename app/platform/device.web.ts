import Constants from 'expo-constants';
import type { DeviceInfo } from './device';

const { name = '', version = '' } = Constants.expoConfig ?? {};

export const device: DeviceInfo = {
  system: 'web',
  systemName: 'Web',
  model: 'Browser',
  appName: name,
  appVersion: version,
  id: () => Promise.resolve('browser'),
};
