import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** Each version of the app has another folder on an iPhone, into which the files of the last one move. */
const currentPath = (path: string) =>
  path.replace(/^.*\/Library(?=\/)/, ReactNativeBlobUtil.fs.dirs.LibraryDir);

/** Shows a file of this phone in whatever app the system has for its media type. */
export const openFile = (path: string, type: string): Promise<unknown> =>
  Platform.OS === 'ios'
    ? ReactNativeBlobUtil.ios.openDocument(currentPath(path))
    : ReactNativeBlobUtil.android.actionViewIntent(path, type);
