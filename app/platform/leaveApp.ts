import { BackHandler, Platform } from 'react-native';

/** Ends the app. iOS lets no app end itself: there nothing happens, and the login stays closed without consent. */
export function leaveApp(): void {
  if (Platform.OS === 'android') BackHandler.exitApp();
}
