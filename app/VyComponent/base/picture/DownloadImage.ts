import { savePicture } from '@/platform/photoLibrary';
import { pictureAddress } from './pictureAddress';

/** Saves a picture to the phone's photo library, then resolves. */
export async function DownloadImage(uri: string | undefined): Promise<void> {
  const address = pictureAddress(uri);
  if (!address) throw new Error('DownloadImage: no uri');
  await savePicture(address);
}
