import { captureRef } from 'react-native-view-shot';
import type { sharePicture as Share } from './sharePicture';

/** Most browsers hand pictures to no other app, so it goes to the downloads. */
export const sharePicture: typeof Share = async (view, fileName) => {
  const link = document.createElement('a');
  link.href = await captureRef(view, { format: 'jpg', quality: 1, result: 'data-uri' });
  link.download = `${fileName}.jpg`;
  link.click();
};
