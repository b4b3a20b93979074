import { Platform, ToastAndroid } from 'react-native';

/** Android's own toast, which also stays when the app leaves the screen. Other systems have none. */
export function systemToast(text: string, duration: 'short' | 'long'): void {
  if (Platform.OS !== 'android') return;
  ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
