import { PanResponder, type ViewProps } from 'react-native';
import { screenRight } from '@/platform/window';

/** The maximum distance from the right edge at which a swipe may begin. */
const EDGE = 24;
const SLOP = 12;

/** Detects a swipe in from the right edge, for the root view of a screen. All other touches go to its content. */
export function swipeFromRight(onSwipe: () => void): ViewProps {
  return PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { moveX, dx, dy }) =>
      moveX - dx > screenRight() - EDGE && dx < -SLOP && -dx > 2 * Math.abs(dy),
    onPanResponderGrant: onSwipe,
  }).panHandlers;
}
