import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import type { MiniProgramShare } from '@/platform/wechat';
import { ShareModal, type ShareModalHandle, type ShareScene } from './ShareModal';

export interface ShareModel {
  /** Offers the card of a mini program to a WeChat friend. */
  showShareModel?: (options: { params: MiniProgramShare }) => void;
}

const ShareModelContext = createContext<ShareModel>({});

/** The app's one share sheet, for screens that have none of their own. */
export const useShareModel = () => useContext(ShareModelContext);

const FRIENDS: ShareScene[] = ['SESSION'];

export function ViewShareModelProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<ShareModalHandle>(null);
  const [model] = useState<ShareModel>(() => ({
    showShareModel: ({ params }) => sheet.current?.shareMiniProgram(params),
  }));
  return (
    <ShareModelContext value={model}>
      {children}
      <ShareModal ref={sheet} shareScenes={FRIENDS} />
    </ShareModelContext>
  );
}
