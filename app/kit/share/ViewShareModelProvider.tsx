import { useMemo } from 'react';
import { popupService } from '@/form/choosers/popupService';
import type { MiniProgramShare } from '@/platform/wechat';

export interface ShareModel {
  /** Opens the sheet for sharing a mini program's card with a WeChat friend. */
  showShareModel: (options: { params: MiniProgramShare }) => void;
}

const service = popupService<MiniProgramShare>(async () => (await import('./SharePopup')).SharePopup);

/** The app's share sheet, for screens that have none of their own. */
export const ViewShareModelProvider = service.Provider;

export function useShareModel(): ShareModel {
  const open = service.useOpen();
  return useMemo(() => ({ showShareModel: ({ params }) => open({ ...params }) }), [open]);
}
