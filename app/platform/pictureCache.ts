import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Where the pickers leave copies of what was chosen or photographed. */
const PICKED = ['ImagePicker', 'DocumentPicker'];

/** The phone's copies of pictures that were shown or picked: identity cards, for one. */
export const pictureCache = {
  async clear(): Promise<void> {
    const folders = PICKED.map(name => new Directory(Paths.cache, name));
    folders.filter(({ exists }) => exists).forEach(folder => folder.delete());
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
