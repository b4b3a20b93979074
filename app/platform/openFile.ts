import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** Shows a file of this phone in whatever app the system has for its media type. */
export const openFile = (path: string, type: string): Promise<unknown> =>
  Platform.OS === 'ios'
    ? ReactNativeBlobUtil.ios.openDocument(path)
    : ReactNativeBlobUtil.android.actionViewIntent(path, type);
