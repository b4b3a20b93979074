import { useEffect, useRef } from 'react';
import type { FileShare } from '@/platform/wechat';
import { windows } from '@/VyComponent/base/windows';
import { ShareModal, type ShareModalHandle, type ShareScene } from './ShareModal';

/** Opens a sheet for sharing a file with a WeChat friend, above whatever is on screen. Resolves once it has closed. */
export const offerFile = (file: FileShare, hintText?: string): Promise<void> =>
  windows.present(close => <FileSheet file={file} hintText={hintText} onClose={close} />);

const FRIENDS: ShareScene[] = ['SESSION'];

function FileSheet({ file, ...sheet }: { file: FileShare; hintText?: string; onClose: () => void }) {
  const modal = useRef<ShareModalHandle>(null);
  useEffect(() => modal.current?.shareFile(file), [file]);
  return <ShareModal {...sheet} ref={modal} shareScenes={FRIENDS} />;
}
