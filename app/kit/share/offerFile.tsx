import { useEffect, useRef } from 'react';
import type { FileShare } from '@/platform/wechat';
import { windows } from '@/VyComponent/base/windows';
import { ShareModal, type ShareModalHandle, type ShareScene } from './ShareModal';

/** Offers a file to a WeChat friend, whatever is on screen. Settles when the sheet is gone. */
export const offerFile = (file: FileShare, hintText?: string): Promise<void> =>
  windows.present(close => <FileSheet file={file} hintText={hintText} onClose={close} />);

const FRIENDS: ShareScene[] = ['SESSION'];

function FileSheet({ file, ...sheet }: { file: FileShare; hintText?: string; onClose: () => void }) {
  const modal = useRef<ShareModalHandle>(null);
  useEffect(() => modal.current?.shareFile(file), [file]);
  return <ShareModal {...sheet} ref={modal} shareScenes={FRIENDS} />;
}
