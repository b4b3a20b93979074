import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';

export interface SheetHandle {
  show: () => void;
}

/** The state of a sheet that a parent component opens through its ref. Until then, there is nothing to render. */
export function usePopup(ref: Ref<SheetHandle> | undefined, onShow?: (isFirst: boolean) => void) {
  const modal = useRef<OverlayHandle>(null);
  const [visible, setVisible] = useState<boolean>();
  const show = () => {
    onShow?.(visible === undefined);
    setVisible(true);
  };
  useImperativeHandle(ref, () => ({ show }));

  return {
    isUsed: visible !== undefined,
    close: () => void modal.current?.close(),
    /** Props for the sheet. */
    sheet: { ref: modal, visible, onClose: () => setVisible(false) },
  };
}
