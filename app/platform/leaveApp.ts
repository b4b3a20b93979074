import { BackHandler, Platform } from 'react-native';

/** Closes the app. iOS doesn't allow that: there nothing happens, and users without consent still can't log in. */
export function leaveApp(): void {
  if (Platform.OS === 'android') BackHandler.exitApp();
}
