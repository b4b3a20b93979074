import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** The folders in which the pickers leave copies of chosen files and photos. */
const PICKED = ['ImagePicker', 'DocumentPicker'];

function deletePicked(): void {
  const folders = PICKED.map(name => new Directory(Paths.cache, name));
  folders.filter(({ exists }) => exists).forEach(folder => folder.delete());
}

/** Deletes the copies that the PDF viewer keeps of each document, including incomplete ones. */
async function clearDocuments(): Promise<void> {
  const { fs } = ReactNativeBlobUtil;
  const names = await fs.ls(fs.dirs.CacheDir);
  const documents = names.filter(name => /\.pdf(\.tmp)?$/.test(name));
  await Promise.all(documents.map(name => fs.unlink(`${fs.dirs.CacheDir}/${name}`)));
}

/** Deletes the phone's copies of pictures and documents that were shown or picked, such as identity cards. */
export const pictureCache = {
  /** Deletes only picked files, so that lists needn't reload their pictures. */
  clearPicked: () => Promise.resolve().then(deletePicked),
  async clear(): Promise<void> {
    await Promise.all([
      pictureCache.clearPicked(),
      Image.clearMemoryCache(),
      Image.clearDiskCache(),
      clearDocuments(),
    ]);
  },
};
