import { useEffect, useRef } from 'react';
import type { MiniProgramShare } from '@/platform/wechat';
import { ShareModal, type ShareModalHandle, type ShareScene } from './ShareModal';

const FRIENDS: ShareScene[] = ['SESSION'];

/** Opens the sheet for sharing a mini program's card with a WeChat friend. */
export function SharePopup({ request }: { request: MiniProgramShare }) {
  const sheet = useRef<ShareModalHandle>(null);
  useEffect(() => sheet.current?.shareMiniProgram(request), [request]);
  return <ShareModal ref={sheet} shareScenes={FRIENDS} />;
}
