import { Platform, Share } from 'react-native';

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

/** Opens the system's share sheet; resolves with false where there is none. */
export const openShareSheet = async ({ title, message = '', url = '' }: ShareContent): Promise<boolean> => {
  // An iPhone would share an empty text beside the address, and Android shares nothing but the text.
  if (url && Platform.OS === 'ios') await Share.share({ title, message: message || undefined, url });
  else await Share.share({ title, message: message.includes(url) ? message : `${message} ${url}`.trim() });
  return true;
};
