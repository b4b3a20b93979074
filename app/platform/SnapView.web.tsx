import { range } from 'es-toolkit';
import { type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { SnapViewProps } from './SnapView';

/** A press that moves further than this is a drag. */
const DRAG = 4;
/** How far a released drag rolls on: its speed times this many milliseconds. */
const ROLL = 180;

const KEYS: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: -Infinity,
  End: Infinity,
};

/** Fingers scroll it like any page. Mouse users drag it or turn the wheel, and the arrow keys move it by a row. */
export function SnapView({
  ref,
  step,
  rows,
  renderRow,
  padding,
  startAt,
  label,
  value,
  onOffset,
  onGrab,
  onStep,
}: SnapViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const drag = useRef<{ y: number; top: number; at: number; speed: number; moved: boolean }>(undefined);
  const isDragged = useRef(false);

  useImperativeHandle(ref, () => ({
    scrollTo: (top, smooth) => box.current?.scrollTo?.({ top, behavior: smooth ? 'smooth' : 'instant' }),
  }));

  const first = useRef(startAt);
  useLayoutEffect(() => {
    if (box.current) box.current.scrollTop = first.current;
  }, []);

  const turn = useRef(onStep);
  turn.current = onStep;
  useEffect(() => {
    const element = box.current;
    let rolled = 0;
    // One notch of the mouse wheel moves it by one row, however many pixels the browser reports.
    const roll = (event: WheelEvent) => {
      event.preventDefault();
      rolled += Math.max(-step, Math.min(step, event.deltaY));
      const rows = Math.trunc(rolled / step);
      rolled -= rows * step;
      if (rows !== 0) turn.current(rows);
    };
    element?.addEventListener?.('wheel', roll, { passive: false });
    return () => element?.removeEventListener?.('wheel', roll);
  }, [step]);

  const snap = (on: boolean) => {
    if (box.current) box.current.style.scrollSnapType = on ? 'y mandatory' : 'none';
  };

  return (
    <div
      ref={box}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuetext={value}
      style={{ ...column, paddingBlock: padding, scrollPaddingTop: padding }}
      onScroll={event => onOffset(event.currentTarget.scrollTop)}
      onKeyDown={event => {
        const by = KEYS[event.key];
        if (by === undefined) return;
        event.preventDefault();
        onStep(by);
      }}
      onMouseDown={event => {
        // Otherwise Safari would select text during a drag, and scroll by itself.
        event.preventDefault();
        event.currentTarget.focus({ preventScroll: true });
      }}
      // The end of a drag mustn't count as a click on the row under the mouse.
      onClickCapture={event => {
        if (isDragged.current) event.stopPropagation();
        isDragged.current = false;
      }}
      onPointerDown={event => {
        onGrab();
        snap(event.pointerType !== 'mouse');
        if (event.pointerType !== 'mouse') return;
        const { scrollTop: top } = event.currentTarget;
        drag.current = { y: event.clientY, top, at: event.timeStamp, speed: 0, moved: false };
      }}
      onPointerMove={event => {
        const gesture = drag.current;
        // When one of the browser's menus opens during a press, the page isn't notified of the release.
        if (!gesture || event.buttons !== 1) return;
        const element = event.currentTarget;
        if (!gesture.moved && Math.abs(event.clientY - gesture.y) < DRAG) return;
        if (!gesture.moved) element.setPointerCapture(event.pointerId);
        const before = element.scrollTop;
        element.scrollTop = gesture.top + gesture.y - event.clientY;
        const speed = (element.scrollTop - before) / Math.max(1, event.timeStamp - gesture.at);
        drag.current = { ...gesture, at: event.timeStamp, speed, moved: true };
      }}
      onPointerUp={event => {
        const gesture = drag.current;
        drag.current = undefined;
        isDragged.current = !!gesture?.moved;
        if (!gesture?.moved) return;
        const rest = event.timeStamp - gesture.at > 50 ? 0 : gesture.speed * ROLL;
        const top = Math.round((event.currentTarget.scrollTop + rest) / step) * step;
        event.currentTarget.scrollTo({ top, behavior: 'smooth' });
      }}
    >
      {range(rows).map(row => (
        <div
          key={row}
          style={{ height: step, scrollSnapAlign: 'start', display: 'flex', flexDirection: 'column' }}
        >
          {renderRow(row)}
        </div>
      ))}
    </div>
  );
}

const column: CSSProperties = {
  height: '100%',
  boxSizing: 'border-box',
  overflowY: 'auto',
  scrollbarWidth: 'none',
  scrollSnapType: 'y mandatory',
  overscrollBehavior: 'contain',
  cursor: 'grab',
  userSelect: 'none',
};
