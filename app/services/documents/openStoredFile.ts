import { links } from '@/platform/links';

/** Opens a record's file outside the app. An address out of a record is followed only onto the web. */
export function openStoredFile(url = ''): void {
  if (/^https?:\/\//i.test(url)) links.open(url).catch(error => $warn('[openStoredFile]', error));
}
