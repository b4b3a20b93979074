import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, type ScrollView, type View } from 'react-native';
import { useKeyboardCover } from './useKeyboardCover';

const [TOP, BOTTOM, KEYBOARD] = [100, 800, 500];

const show = () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: KEYBOARD } });
const hide = () => DeviceEventEmitter.emit('keyboardDidHide');

test.each([
  ['the "next" key moves on to another input', [[show], [hide, show]]],
  ['the keyboard reports twice that it has opened', [[show, show]]],
])('handles two keyboard events before the next render: %s', (_, drawings) => {
  const measure = (done: (...place: number[]) => void) =>
    done(0, 0, 375, BOTTOM - TOP - result.current, 0, TOP);
  const scroll = { current: { getNativeScrollRef: () => ({ measure }) } as unknown as ScrollView };
  const content = { current: null as View | null };
  const { result } = renderHook(() => useKeyboardCover(scroll, content, true));

  for (const events of drawings) act(() => events.forEach(event => event()));
  expect(result.current).toBe(BOTTOM - KEYBOARD);
});
