import { ActionSheetIOS, Platform } from 'react-native';
import { type SystemAlert, systemAlert } from './systemAlert';

/** The system's way to offer a choice. The last entry leaves without one. iOS shows no text with it. */
export const systemMenu: SystemAlert = (title, text, entries = []) => {
  if (Platform.OS !== 'ios') return systemAlert(title, text, entries);
  const cancelButtonIndex = entries.length - 1;
  return new Promise(resolve =>
    ActionSheetIOS.showActionSheetWithOptions({ title, options: entries, cancelButtonIndex }, index =>
      resolve(entries[index] ?? ''),
    ),
  );
};
