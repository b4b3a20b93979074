import { Linking } from 'react-native';

/** Addresses that other apps open: web pages, the dialler, map apps, stores. */
export const links = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  open: (url: string): Promise<unknown> => Linking.openURL(url),
  /** Opens the app's page in the system settings. */
  openSettings: (): Promise<void> => Linking.openSettings(),
};
