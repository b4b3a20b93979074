import { useRecyclerViewContext } from '@shopify/flash-list/dist/recyclerview/RecyclerViewContextProvider';
import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { Animated, type ScrollViewProps } from 'react-native';

// A list draws and measures itself once more when it has come to rest. A row that was pressed by then covers it, and in
// a browser what is covered has neither a size nor a place: the list would come back at its top.

const COVERED = 'covered';
const useAlways = () => true;

/** Inside the list: it measures no rows from the moment in which it is covered until it is back in front. */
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

/** Says nothing of where a covered list stands. An animated view tells of all scrolling, another one of its ends. */
export const KeptScroll = ({ onScroll, ...rest }: ScrollViewProps) => (
  <Animated.ScrollView
    {...rest}
    onScroll={event => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);
