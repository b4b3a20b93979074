import { SHARE_LINK, SHARE_TITLE } from '@/config/settings';
import { openShareSheet } from '@/platform/shareSheet';
import { DeviceClipBoard } from './DeviceClipBoard';

/** Offers a text to the phone's other apps; where there is no way to, it is copied. */
export async function share(title = '', text = ''): Promise<void> {
  const message = text || SHARE_LINK;
  if (!(await openShareSheet({ title: title || SHARE_TITLE, message }))) await DeviceClipBoard.set(message);
}

/** The second component library offers it beside TEL and SETTINGS; nothing is shared yet. @public */
export const SHARE = () => undefined;
