import type { openShareSheet as Open } from './shareSheet';

export const openShareSheet: typeof Open = async ({ title, message, url }) => {
  if (!('share' in navigator)) return false;
  // Closing the sheet without sharing counts as an error there.
  await navigator.share({ title, text: message, url }).catch(() => undefined);
  return true;
};
