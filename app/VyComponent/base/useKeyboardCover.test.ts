import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, type ScrollView, type View } from 'react-native';
import { useKeyboardCover } from './useKeyboardCover';

const [TOP, BOTTOM, KEYBOARD] = [100, 800, 500];

const show = () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: KEYBOARD } });
const hide = () => DeviceEventEmitter.emit('keyboardDidHide');

test.each([
  ['the "next" key leads to another input', [[show], [hide, show]]],
  ['it tells twice that it shows', [[show, show]]],
])('the keyboard may tell two things before anything is drawn: %s', (_, drawings) => {
  const measure = (done: (...place: number[]) => void) =>
    done(0, 0, 375, BOTTOM - TOP - result.current, 0, TOP);
  const scroll = { current: { getNativeScrollRef: () => ({ measure }) } as unknown as ScrollView };
  const content = { current: null as View | null };
  const { result } = renderHook(() => useKeyboardCover(scroll, content, true));

  for (const events of drawings) act(() => events.forEach(event => event()));
  expect(result.current).toBe(BOTTOM - KEYBOARD);
});
