import { reaction } from 'mobx';
import { hideLoading, loadingState, showLoading } from './loading';

const show = () => showLoading();

/** `calls` are the functions to call by millisecond, `changes` the times when the overlay appears and disappears. */
test.each<[what: string, calls: Record<number, () => void>, changes: number[]]>([
  ['a short load shows no overlay', { 0: show, 199: hideLoading }, []],
  ['a longer load shows the overlay until shortly after its end', { 0: show, 500: hideLoading }, [200, 650]],
  ['the delay can be changed', { 0: () => showLoading({ delay: 10 }), 100: hideLoading }, [10, 250]],
  ['the first call of hideLoading ends all loads', { 0: show, 100: show, 250: hideLoading }, []],
  ['a load is not shown if the overlay is closing', { 0: show, 300: hideLoading, 400: show }, [200, 450]],
])('%s', (_what, calls, changes) => {
  jest.useFakeTimers({ now: 0 });
  const changed: number[] = [];
  const stop = reaction(
    () => loadingState.visible,
    () => changed.push(Date.now()),
  );
  for (const [at, call] of Object.entries(calls)) setTimeout(call, Number(at));
  jest.advanceTimersByTime(1000);
  stop();
  expect(changed).toEqual(changes);
});

test('a visible overlay changes to the text of the next load', () => {
  jest.useFakeTimers();
  showLoading({ title: '保存中' });
  jest.advanceTimersByTime(200);
  showLoading({ title: '上传中' });
  expect(loadingState).toMatchObject({ visible: true, title: '上传中' });
});
