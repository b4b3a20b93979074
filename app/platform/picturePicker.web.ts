import { chooseFiles } from './fileInput';
import type { picturePicker as PicturePicker } from './picturePicker';

export const picturePicker: typeof PicturePicker = {
  fromAlbum: async limit => (await chooseFiles({ accept: 'image/*', multiple: limit > 1 })).slice(0, limit),
  fromCamera: () => chooseFiles({ accept: 'image/*', capture: 'environment' }),
};
