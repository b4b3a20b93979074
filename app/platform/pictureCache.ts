import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** Where the pickers leave copies of what was chosen or photographed. */
const PICKED = ['ImagePicker', 'DocumentPicker'];

function deletePicked(): void {
  const folders = PICKED.map(name => new Directory(Paths.cache, name));
  folders.filter(({ exists }) => exists).forEach(folder => folder.delete());
}

/** What shows PDFs leaves a copy of each, also of one that came in part only. */
async function clearDocuments(): Promise<void> {
  const { fs } = ReactNativeBlobUtil;
  const names = await fs.ls(fs.dirs.CacheDir);
  const documents = names.filter(name => /\.pdf(\.tmp)?$/.test(name));
  await Promise.all(documents.map(name => fs.unlink(`${fs.dirs.CacheDir}/${name}`)));
}

/** The phone's copies of pictures and documents that were shown or picked: identity cards, for one. */
export const pictureCache = {
  /** Only what was picked. Lists keep the pictures that they have loaded. */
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
