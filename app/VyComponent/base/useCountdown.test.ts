import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

test('counts down by the clock, including the time that the app spends in the background', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useCountdown);
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  act(() => result.current.startTimeout(60));
  expect(result.current.countdown).toBe(60);
  wait(1);
  expect(result.current.countdown).toBe(59);

  // In the background, timers are paused but the clock goes on.
  jest.setSystemTime(Date.now() + 40_000);
  wait(1);
  expect(result.current.countdown).toBe(18);
  wait(18);
  expect(result.current.countdown).toBe(0);

  act(() => result.current.startTimeout(2));
  wait(1);
  expect(result.current.countdown).toBe(1);
});
