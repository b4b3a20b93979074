import { PanResponder, type ViewProps } from 'react-native';
import { screenRight } from '@/platform/window';

/** How far from the right edge a finger may begin. */
const EDGE = 24;
const SLOP = 12;

/** For the view that fills a screen: a finger drawn in from the right edge. All else stays with what lies under it. */
export function swipeFromRight(onSwipe: () => void): ViewProps {
  return PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { moveX, dx, dy }) =>
      moveX - dx > screenRight() - EDGE && dx < -SLOP && -dx > 2 * Math.abs(dy),
    onPanResponderGrant: onSwipe,
  }).panHandlers;
}
