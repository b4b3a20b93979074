import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { windowSize } from '@/platform/window';
import { Overlay } from './Overlay';
import { useRecordIsStale } from './recordIsStale';
import { VyTouch } from './VyTouch';
import { VyView, type VyViewProps } from './VyView';

/** The position of an anchor in the window. */
export interface AnchorPlace {
  left: number;
  right: number;
  top: number;
  width: number;
  height: number;
  /** The anchor's lower edge, below which a popover opens. */
  topHeight: number;
}

interface AnchorProps extends Omit<VyViewProps, 'ref'> {
  /** Called after each press, once the anchor has been measured. */
  onPress?: () => void;
  /** Called on mount, and whenever the popover opens or closes. */
  onClose?: () => void;
  /** Called after the popover's window has closed. */
  onDismiss?: () => void;
  accessibilityLabel?: string;
}

type VyTackLayoutProps = AnchorProps &
  (
    | { prohibitModal?: false; content: (place: AnchorPlace & { onClose: () => void }) => ReactNode }
    /** Drawn inside the anchor's own view. */
    | { prohibitModal: true; content: (height: number, onClose: () => void) => ReactNode }
  );

/** An anchor that opens a popover beside itself. */
export function VyTackLayout(props: VyTackLayoutProps) {
  const { children, onPress, onClose, onDismiss, accessibilityLabel, prohibitModal, content, ...rest } =
    props;
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<AnchorPlace>();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  const changed = useRef(onClose);
  changed.current = onClose;
  useEffect(() => changed.current?.(), [open]);

  const isStale = useRecordIsStale();
  const press = () => {
    if (isStale()) return;
    anchor.current?.measure((x, y, width, height, left, top) => {
      const right = windowSize().width - left - width;
      setPlace({ left, right, top, width, height, topHeight: top + height });
      setOpen(!open);
      onPress?.();
    });
  };

  return (
    <>
      <VyTouch
        onPress={press}
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ expanded: open }}
      >
        <VyView {...rest} ref={anchor}>
          {children}
          {prohibitModal && open && place && content(place.height, close)}
        </VyView>
      </VyTouch>
      {/* Mounted at the first press, because lists have an anchor in every row. */}
      {!prohibitModal && place && (
        <Overlay
          visible={open}
          maskStyle={CLEAR}
          onPressMask={close}
          onRequestClose={close}
          onDismiss={onDismiss}
        >
          {content({ ...place, onClose: close })}
        </Overlay>
      )}
    </>
  );
}

const CLEAR = { backgroundColor: 'transparent' };
