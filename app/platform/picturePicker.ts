import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { DeviceFile } from './DeviceFile';
import { whileChoosing } from './choosing';

/** Building sites have slow networks: half the quality is still sharp enough to read a type plate. */
const OPTIONS: ImagePickerOptions = { mediaTypes: 'images', quality: 0.5, exif: false };

const toFiles = ({ assets }: ImagePickerResult): DeviceFile[] =>
  (assets ?? []).map(({ uri, fileName, mimeType }) => ({
    uri,
    name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    type: mimeType ?? 'image/jpeg',
  }));

/** Pictures from the album or the camera; an empty list when the user cancels. */
export const picturePicker = {
  fromAlbum: async (limit: number): Promise<DeviceFile[]> => {
    const options = {
      ...OPTIONS,
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
    };
    return toFiles(await whileChoosing(() => launchImageLibraryAsync(options)));
  },
  /** Nothing at all when the camera may not be used. */
  fromCamera: async (): Promise<DeviceFile[] | undefined> => {
    const { granted } = await whileChoosing(requestCameraPermissionsAsync);
    return granted ? toFiles(await whileChoosing(() => launchCameraAsync(OPTIONS))) : undefined;
  },
};
