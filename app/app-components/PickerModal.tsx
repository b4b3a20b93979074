import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal, type VySimpleModalProps } from '@/VyComponent/base/VySimpleModal';

export interface PickerModalHandle {
  show: () => void;
  hide: () => void;
  toggle: () => void;
}

interface PickerModalProps extends Omit<VySimpleModalProps, 'ref' | 'visible' | 'onClose'> {
  ref?: Ref<PickerModalHandle>;
}

/**
 * A bottom sheet as high as its content, opened and closed through its ref.
 * @deprecated Use `VySimpleModal`.
 */
export function PickerModal({ ref, children, ...sheet }: PickerModalProps) {
  const modal = useRef<OverlayHandle>(null);
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => {
    const show = () => setVisible(true);
    const hide = () => void modal.current?.close();
    return { show, hide, toggle: visible ? hide : show };
  });
  return (
    <VySimpleModal
      heightAuto
      style={HIGHEST}
      {...sheet}
      ref={modal}
      visible={visible}
      onClose={() => setVisible(false)}
    >
      {children}
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const HIGHEST = { maxHeight: 500 };
