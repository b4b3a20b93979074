import { type CSSProperties, type ReactNode, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';
import { color } from './theme';

const THRESHOLD = 64;

/** Browsers have no pull to refresh, so this component detects a drag down from the top edge, by finger or mouse. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const disc = useRef<HTMLDivElement>(null);
  const drag = useRef({ from: NaN, by: 0 }).current;

  const start = (scroller: Element | null, y: number) => {
    drag.from = scroller?.scrollTop === 0 && !refreshing ? y : NaN;
    drag.by = 0;
  };
  const move = (y: number) => {
    if (!(y - drag.from > 8) && !drag.by) return;
    drag.by = Math.max(0, y - drag.from);
    // Dragging with a mouse would select text.
    window.getSelection()?.empty();
    Object.assign(disc.current?.style ?? {}, discPosition(drag.by / 2), { transition: 'none' });
  };
  const end = () => {
    drag.from = NaN;
    Object.assign(disc.current?.style ?? {}, discPosition(0), { transition: SETTLE });
    if (drag.by >= THRESHOLD) onRefresh?.();
  };

  return (
    <div
      style={frame}
      onTouchStart={event => start(event.currentTarget.firstElementChild, event.touches[0]?.clientY ?? NaN)}
      onTouchMove={event => move(event.touches[0]?.clientY ?? NaN)}
      onTouchEnd={end}
      onTouchCancel={end}
      onMouseDown={event => start(event.currentTarget.firstElementChild, event.clientY)}
      onMouseMove={event => move(event.clientY)}
      onMouseUp={end}
      onMouseLeave={end}
      // Releasing the drag must not count as a click on the row under the pointer.
      onClickCapture={event => drag.by && event.stopPropagation()}
    >
      {children}
      <div ref={disc} style={{ ...ground, ...discPosition(refreshing ? REST : 0) }}>
        {/* A hidden spinner would slow down scrolling, so a static ring is drawn until the list refreshes. */}
        {refreshing ? <ActivityIndicator color={color.red} /> : <div style={ring} />}
      </div>
    </div>
  );
}

/** Moves the spinner's disc out from under the top edge, following the drag. */
const discPosition = (offset: number) => ({
  transform: `translateY(${Math.min(offset, THRESHOLD) - SIZE}px)`,
  opacity: Math.min(1, offset / 16),
});

const SIZE = 36;
const REST = SIZE + 12;
const SETTLE = 'transform 0.2s, opacity 0.2s';

const frame: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: '1 1 auto',
  minHeight: 0,
  overflow: 'hidden',
};

const ground: CSSProperties = {
  position: 'absolute',
  top: 0,
  left: `calc(50% - ${SIZE / 2}px)`,
  width: SIZE,
  height: SIZE,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: '50%',
  background: '#fff',
  boxShadow: '0 1px 6px rgba(0,0,0,0.2)',
  pointerEvents: 'none',
  transition: SETTLE,
};

const ring: CSSProperties = {
  width: 16,
  height: 16,
  borderRadius: '50%',
  border: `2px solid ${color.red}`,
  borderTopColor: 'transparent',
};
