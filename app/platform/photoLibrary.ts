import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Puts a picture, on the phone or on a server, into the phone's photo library. */
export async function savePicture(address: string): Promise<void> {
  // Where the user refuses, the save itself fails.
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
