import { Platform, ToastAndroid } from 'react-native';

/** Android's own toast, which stays visible when the app goes to the background. Other systems have none. */
export function systemToast(text: string, duration: 'short' | 'long'): void {
  if (Platform.OS !== 'android') return;
  ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
