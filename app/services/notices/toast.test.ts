import { reaction } from 'mobx';
import { show, showLong, showTop, toastState } from './toast';

beforeEach(() => jest.useFakeTimers());

test('a toast appears after a short delay and disappears by itself; a new one replaces it', () => {
  show('已保存');
  expect(toastState.shown).toBeNull();
  jest.advanceTimersByTime(100);
  expect(toastState.shown).toEqual({ text: '已保存', duration: 'short', position: 'center' });

  jest.advanceTimersByTime(1500);
  showTop('已提交');
  jest.advanceTimersByTime(100);
  expect(toastState.shown).toMatchObject({ text: '已提交', position: 'top' });
  jest.advanceTimersByTime(1999);
  expect(toastState.shown).not.toBeNull();
  jest.advanceTimersByTime(1);
  expect(toastState.shown).toBeNull();
});

test('drops the same text within two seconds, unless another one was shown in between', () => {
  const texts: string[] = [];
  const stop = reaction(
    () => toastState.shown,
    toast => toast && texts.push(toast.text),
  );
  const calls = { 0: 'a', 1999: 'a', 2000: 'a', 2200: 'b', 2400: 'a' };
  for (const [at, text] of Object.entries(calls)) setTimeout(() => show(text), Number(at));
  jest.advanceTimersByTime(5000);
  stop();
  expect(texts).toEqual(['a', 'a', 'b', 'a']);
});

test('long toasts appear at once and every time, and don’t suppress a short one with the same text', () => {
  showLong('网络连接错误！');
  expect(toastState.shown).toMatchObject({ text: '网络连接错误！', duration: 'long' });
  show('网络连接错误！');
  jest.advanceTimersByTime(100);
  expect(toastState.shown).toMatchObject({ duration: 'short' });
});
