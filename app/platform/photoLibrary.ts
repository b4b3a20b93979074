import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Saves a picture from the phone or from a server to the phone's photo library. */
export async function savePicture(address: string): Promise<void> {
  // The answer needn't be checked: if the user refuses, saving the picture fails.
  await requestPermissionsAsync(true);
  if (address.startsWith('file:')) {
    await Asset.create(address);
    return;
  }
  const copy = new File(Paths.cache, `${Date.now()}${Math.floor(Math.random() * 1e6)}.jpg`);
  try {
    await File.downloadFileAsync(address, copy);
    await Asset.create(copy.uri);
  } finally {
    if (copy.exists) copy.delete();
  }
}
