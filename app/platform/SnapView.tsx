import { range } from 'es-toolkit';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

export interface SnapViewHandle {
  scrollTo: (offset: number, smooth: boolean) => void;
}

export interface SnapViewProps {
  ref?: Ref<SnapViewHandle>;
  /** The height of each row. Scrolling always stops at a multiple of it. */
  step: number;
  rows: number;
  renderRow: (row: number) => ReactNode;
  /** The space above the first row and below the last. */
  padding: number;
  startAt: number;
  /** What a screen reader says: the name and the current value. */
  label?: string;
  value?: string;
  onOffset: (offset: number) => void;
  /** Called when the user starts to drag. */
  onGrab: () => void;
  /** Asks the parent to move by whole rows, for screen readers, arrow keys and the mouse wheel. */
  onStep: (by: number) => void;
}

/** How many rows are rendered on either side of the middle, and by how many it may move before others are rendered. */
const NEAR = 20;
const DRIFT = 8;

/** A scrolling column that always stops at one of its rows. Only the rows near the middle are rendered. */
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
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: (y, animated) => view.current?.scrollTo({ y, animated }),
  }));

  const [middle, setMiddle] = useState(Math.round(startAt / step));
  const first = Math.max(0, Math.min(middle, rows) - NEAR);
  const end = Math.min(rows, middle + NEAR + 1);
  const follow = (offset: number) => {
    const row = Math.round(offset / step);
    if (Math.abs(row - middle) > DRIFT) setMiddle(row);
    onOffset(offset);
  };

  return (
    <ScrollView
      ref={view}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ text: value }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
      contentContainerStyle={{ paddingVertical: padding }}
      contentOffset={{ x: 0, y: startAt }}
      snapToInterval={step}
      decelerationRate={0.994}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      onScrollBeginDrag={onGrab}
    >
      <View style={{ height: first * step }} />
      {range(first, end).map(renderRow)}
      <View style={{ height: (rows - end) * step }} />
    </ScrollView>
  );
}
