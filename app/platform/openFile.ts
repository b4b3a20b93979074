import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** On iPhones, an update moves the app's files to a new folder. This converts an older path to the current one. */
const currentPath = (path: string) =>
  path.replace(/^.*\/Library(?=\/)/, ReactNativeBlobUtil.fs.dirs.LibraryDir);

/** Opens a file of this phone in the system's app for its media type. */
export const openFile = (path: string, type: string): Promise<unknown> =>
  Platform.OS === 'ios'
    ? ReactNativeBlobUtil.ios.openDocument(currentPath(path))
    : ReactNativeBlobUtil.android.actionViewIntent(path, type);
