import { type CSSProperties, type ReactNode, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';
import { color } from './theme';

const THRESHOLD = 64;

/** Browsers have no pull to refresh: here a drag down from the top edge does it, by finger or mouse. */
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
    // A mouse would select the texts it passes.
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
      // Letting go is no press on the row under the pointer.
      onClickCapture={event => drag.by && event.stopPropagation()}
    >
      {children}
      <div ref={disc} style={{ ...ground, ...discPosition(refreshing ? REST : 0) }}>
        {/* Even at rest a spinner costs work in every frame that the list scrolls. */}
        {refreshing ? <ActivityIndicator color={color.red} /> : <div style={ring} />}
      </div>
    </div>
  );
}

/** The spinner's disc comes out from under the top edge as far as it is pulled. */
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
