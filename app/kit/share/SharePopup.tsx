import { useEffect, useRef } from 'react';
import type { MiniProgramShare } from '@/platform/wechat';
import { ShareModal, type ShareModalHandle, type ShareScene } from './ShareModal';

const FRIENDS: ShareScene[] = ['SESSION'];

/** Offers the card of a mini program to a WeChat friend. */
export function SharePopup({ request }: { request: MiniProgramShare }) {
  const sheet = useRef<ShareModalHandle>(null);
  useEffect(() => sheet.current?.shareMiniProgram(request), [request]);
  return <ShareModal ref={sheet} shareScenes={FRIENDS} />;
}
