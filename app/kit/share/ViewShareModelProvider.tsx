import { useMemo } from 'react';
import { popupService } from '@/form/choosers/popupService';
import type { MiniProgramShare } from '@/platform/wechat';

export interface ShareModel {
  /** Offers the card of a mini program to a WeChat friend. */
  showShareModel: (options: { params: MiniProgramShare }) => void;
}

const service = popupService<MiniProgramShare>(async () => (await import('./SharePopup')).SharePopup);

/** The app's one share sheet, for screens that have none of their own. */
export const ViewShareModelProvider = service.Provider;

export function useShareModel(): ShareModel {
  const open = service.useOpen();
  return useMemo(() => ({ showShareModel: ({ params }) => open({ ...params }) }), [open]);
}
