import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import type { DeviceFile } from './DeviceFile';
import { whilePicking } from './systemPicker';

const OPTIONS: ImagePickerOptions = {
  mediaTypes: 'images',
  // Building sites have slow networks: half the quality is still sharp enough to read a type plate.
  quality: 0.5,
  exif: false,
  // By default, iPhones return photos in their original format, which is large and can't be displayed by browsers.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

function toFile({ uri, fileName, mimeType }: ImagePickerAsset): DeviceFile {
  const name = fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
  // Android converts everything except PNGs to JPEG, but keeps the original name and type.
  if (Platform.OS === 'android' && !uri.endsWith('.png')) {
    return { uri, name: name.replace(/(\.\w+)?$/, '.jpg'), type: 'image/jpeg' };
  }
  return { uri, name, type: mimeType ?? 'image/jpeg' };
}

const toFiles = ({ assets }: ImagePickerResult): DeviceFile[] => (assets ?? []).map(toFile);

/** Pictures from the album or the camera; an empty list when the user cancels. */
export const picturePicker = {
  fromAlbum: async (limit: number): Promise<DeviceFile[]> => {
    const options = {
      ...OPTIONS,
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
    };
    return toFiles(await whilePicking(() => launchImageLibraryAsync(options)));
  },
  /** Resolves to undefined if the user doesn't allow the camera. */
  fromCamera: async (): Promise<DeviceFile[] | undefined> => {
    const { granted } = await whilePicking(requestCameraPermissionsAsync);
    return granted ? toFiles(await whilePicking(() => launchCameraAsync(OPTIONS))) : undefined;
  },
};
