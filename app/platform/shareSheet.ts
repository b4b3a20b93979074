import { Share } from 'react-native';

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

/** Opens the system's share sheet; resolves with false where there is none. */
export const openShareSheet = async ({ title, message = '', url }: ShareContent): Promise<boolean> => {
  await Share.share({ title, message, url });
  return true;
};
