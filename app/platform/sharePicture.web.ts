import { captureRef } from 'react-native-view-shot';
import type { sharePicture as Share } from './sharePicture';

/** Most browsers can't share pictures with other apps, so the picture is downloaded. */
export const sharePicture: typeof Share = async (view, fileName) => {
  const link = document.createElement('a');
  link.href = await captureRef(view, { format: 'jpg', quality: 1, result: 'data-uri' });
  link.download = `${fileName}.jpg`;
  link.click();
};
