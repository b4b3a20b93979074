import { reaction } from 'mobx';
import { hideLoading, loadingState, showLoading } from './loading';

const show = () => showLoading();

/** What is called at which millisecond, and when the overlay then comes and goes. */
test.each<[what: string, calls: Record<number, () => void>, changes: number[]]>([
  ['what ends quickly shows nothing', { 0: show, 199: hideLoading }, []],
  ['what takes longer shows until a moment after its end', { 0: show, 500: hideLoading }, [200, 650]],
  ['a delay of its own', { 0: () => showLoading({ delay: 10 }), 100: hideLoading }, [10, 250]],
  ['one end ends them all', { 0: show, 100: show, 250: hideLoading }, []],
  ['what begins while the overlay goes is not shown', { 0: show, 300: hideLoading, 400: show }, [200, 450]],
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

test('an overlay that is shown takes the text of the next load', () => {
  jest.useFakeTimers();
  showLoading({ title: '保存中' });
  jest.advanceTimersByTime(200);
  showLoading({ title: '上传中' });
  expect(loadingState).toMatchObject({ visible: true, title: '上传中' });
});
