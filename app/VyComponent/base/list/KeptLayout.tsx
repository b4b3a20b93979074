import { useRecyclerViewContext } from '@shopify/flash-list/dist/recyclerview/RecyclerViewContextProvider';
import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { Animated, type ScrollViewProps } from 'react-native';

// A list renders and measures itself once more after scrolling stops. If the user has already pressed a row, another
// screen covers the list. Browsers give covered elements no size, so the list would jump back to its top.

const COVERED = 'covered';
const useAlways = () => true;

/** Rendered inside a list, this keeps it from measuring rows while another screen covers it. */
export function KeptLayout() {
  const list = useRecyclerViewContext();
  const useIsInFront = useContext(NavigationContext) ? useIsFocused : useAlways;
  const isInFront = useIsInFront();
  useLayoutEffect(() => {
    if (!isInFront) return;
    list?.unmarkChildLayoutAsPending(COVERED);
    return () => list?.markChildLayoutAsPending(COVERED);
  }, [list, isInFront]);
  return null;
}

/** Ignores the scroll events of a covered list. Animated views report all scrolling, others only its start and end. */
export const KeptScroll = ({ onScroll, ...rest }: ScrollViewProps) => (
  <Animated.ScrollView
    {...rest}
    onScroll={event => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);
