import { SHARE_LINK, SHARE_TITLE } from '@/config/settings';
import { openShareSheet } from '@/platform/shareSheet';
import { DeviceClipBoard } from './DeviceClipBoard';

/** Opens the share sheet with a text. If there is no share sheet, copies the text. */
export async function share(title = '', text = ''): Promise<void> {
  const message = text || SHARE_LINK;
  if (!(await openShareSheet({ title: title || SHARE_TITLE, message }))) await DeviceClipBoard.set(message);
}

/** Part of the second component library, like TEL and SETTINGS. It doesn't share anything yet. @public */
export const SHARE = () => undefined;
