import type { openShareSheet as Open } from './shareSheet';

export const openShareSheet: typeof Open = async ({ title, message, url }) => {
  if (!('share' in navigator)) return false;
  // Browsers reject if the user closes the sheet without sharing.
  await navigator.share({ title, text: message, url }).catch(() => undefined);
  return true;
};
