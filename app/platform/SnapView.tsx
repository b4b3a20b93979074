import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';

export interface SnapViewHandle {
  scrollTo: (offset: number, smooth: boolean) => void;
}

export interface SnapViewProps {
  ref?: Ref<SnapViewHandle>;
  /** It comes to rest on multiples of this height; each child is that high. */
  step: number;
  /** Room above the first child and under the last. */
  padding: number;
  startAt: number;
  /** What a screen reader says: the name and the present value. */
  label?: string;
  value?: string;
  onOffset: (offset: number) => void;
  /** The user takes hold of it. */
  onGrab: () => void;
  /** Asks to move by whole children, without a finger: screen reader, keys, mouse wheel. */
  onStep: (by: number) => void;
  children: ReactNode[];
}

/** A column that scrolls and always stops at one of its children. */
export function SnapView({
  ref,
  step,
  padding,
  startAt,
  label,
  value,
  onOffset,
  onGrab,
  onStep,
  children,
}: SnapViewProps) {
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: (y, animated) => view.current?.scrollTo({ y, animated }),
  }));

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
      onScroll={({ nativeEvent }) => onOffset(nativeEvent.contentOffset.y)}
      onScrollBeginDrag={onGrab}
    >
      {children}
    </ScrollView>
  );
}
