import type { GestureResponderEvent } from 'react-native';
import { swipeFromRight } from './swipeFromRight';

jest.mock('@/platform/window', () => ({ screenRight: () => 375 }));

function takes(from: number, dx: number, dy: number): boolean {
  const { onStartShouldSetResponderCapture: start, onMoveShouldSetResponderCapture: move } = swipeFromRight(
    jest.fn(),
  );
  const at = (x: number, y: number, time: number) => {
    const touch = { touchActive: true, startPageX: from, startPageY: 300, startTimeStamp: 1 };
    const moved = { currentPageX: x, currentPageY: y, currentTimeStamp: time };
    const before = { previousPageX: from, previousPageY: 300, previousTimeStamp: 1 };
    const touchBank = [{ ...touch, ...moved, ...before }];
    const touchHistory = {
      touchBank,
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
    };
    return { nativeEvent: { touches: [{}] }, touchHistory } as unknown as GestureResponderEvent;
  };
  start?.(at(from, 300, 1));
  return move?.(at(from + dx, 300 + dy, 20)) ?? false;
}

test.each([
  ['a swipe from the edge', 370, -30, 5, true],
  ['a swipe from the middle', 190, -30, 5, false],
  ['scrolling at the edge', 370, -15, 60, false],
  ['a press with a slight movement', 370, -4, 0, false],
])('recognises only swipes in from the right edge: %s', (_, from, dx, dy, taken) =>
  expect(takes(from, dx, dy)).toBe(taken),
);
