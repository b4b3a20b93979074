import { range } from 'es-toolkit';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

export interface SnapViewHandle {
  scrollTo: (offset: number, smooth: boolean) => void;
}

export interface SnapViewProps {
  ref?: Ref<SnapViewHandle>;
  /** It comes to rest on multiples of this height; each row is that high. */
  step: number;
  rows: number;
  renderRow: (row: number) => ReactNode;
  /** Room above the first row and under the last. */
  padding: number;
  startAt: number;
  /** What a screen reader says: the name and the present value. */
  label?: string;
  value?: string;
  onOffset: (offset: number) => void;
  /** The user takes hold of it. */
  onGrab: () => void;
  /** Asks to move by whole rows, without a finger: screen reader, keys, mouse wheel. */
  onStep: (by: number) => void;
}

/** Rows drawn on either side of the middle, and how far the middle may move before others are drawn. */
const NEAR = 20;
const DRIFT = 8;

/** A column that scrolls and always stops at one of its rows. Only those near its middle are drawn. */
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
