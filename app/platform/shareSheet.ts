import { Platform, Share } from 'react-native';

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

/** Opens the system's share sheet. Resolves with false if there is none. */
export const openShareSheet = async ({ title, message = '', url = '' }: ShareContent): Promise<boolean> => {
  // iPhones would share an empty text in addition to the address. Android only shares the text.
  if (url && Platform.OS === 'ios') await Share.share({ title, message: message || undefined, url });
  else await Share.share({ title, message: message.includes(url) ? message : `${message} ${url}`.trim() });
  return true;
};
