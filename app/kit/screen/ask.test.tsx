/*
 * Checks how questions, running tasks and the loading overlay give way to one another. The tests
 * that render a tree start a question, a task or the loading state without waiting for it, then
 * alternate fake time with presses and look at what is on screen. Where a task has to stay open,
 * its promise's resolver is kept in `finish`, so the test decides when the task ends.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { onBackButton } from '@/platform/backButton';
import { featureScreens } from '@/services/featureScreens';
import type { OpenScreen } from '@/services/screens';
import { hideLoading, showLoading } from '@/services/notices/loading';
import { showUpgradeDialog } from '@/services/start/upgrade';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { renderWithProviders } from '@tests/renderWithProviders';
import { AppUploadProvider } from '../AppUploadProvider';
import { ask } from './ask';
import { runTask } from './runTask';

/**
 * Moves the fake clock and lets pending promises settle inside `act`, so the resulting renders are
 * done before the next check. `pass(0)` does this for work that is already due.
 */
const pass = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));
const question = { title: '确认删除吗？', confirm: '删除', cancel: '先不了' };

beforeEach(() => {
  jest.useFakeTimers();
});

// The third name is neither of the question's own buttons: closing yields undefined, which `ask`
// turns into false by comparing with true.
test.each([
  ['删除', true],
  ['先不了', false],
  ['关闭', false],
])('"%s" resolves to %s', async (name, expected) => {
  renderWithProviders(<VySimpleModal />);
  const answer = jest.fn();
  act(() => void ask(question).then(answer));
  fireEvent.press(screen.getByRole('button', { name }));
  // The answer comes from the dialog's `onDismiss`, not from the press, so the closing has to
  // finish first.
  await pass(300);
  expect(answer).toHaveBeenCalledWith(expected);
  expect(screen.queryByText(question.title)).toBeNull();
});

test('a question stays open when the sheet that asked it closes', async () => {
  renderWithProviders(<VySimpleModal visible />);
  await pass(300);
  const answer = jest.fn();
  act(() => void ask(question).then(answer));
  // Hides the sheet while the question is still open above it.
  screen.rerender(<VySimpleModal />);
  await pass(300);
  fireEvent.press(screen.getByRole('button', { name: '删除' }));
  await pass(300);
  expect(answer).toHaveBeenCalledWith(true);
});

test('the back button does nothing while a task runs', async () => {
  const goBack = jest.fn(() => true);
  onBackButton(goBack);
  const press = () => window.dispatchEvent(new Event('popstate'));
  let finish = () => {};
  // `finish` does nothing until the promise is created, so this relies on `runTask` calling the
  // task before it returns. Otherwise `await task` would never end.
  const task = runTask(() => new Promise<void>(resolve => (finish = resolve)));
  press();
  expect(goBack).not.toHaveBeenCalled();
  finish();
  await task;
  press();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a screen opened by a notification waits until the running task has finished', async () => {
  featureScreens.add('Setting');
  const opened: unknown[] = [];
  const open = (name: unknown) => void opened.push(name);
  let finish = () => {};
  const task = runTask(async () => {
    await new Promise<void>(resolve => (finish = resolve));
    open('ProjectDetails');
  });
  featureScreens.open(open as OpenScreen, 'Setting', {});
  expect(opened).toEqual([]);
  finish();
  await task;
  // The order matters: the screen that the task opens itself comes first, and the one from the
  // notification follows.
  expect(opened).toEqual(['ProjectDetails', 'Setting']);
});

test('a task blocks presses from its start, and can run a nested task', async () => {
  renderWithProviders(<VySimpleModal />);
  const inner = jest.fn(() => Promise.resolve());
  let finish = () => {};
  act(() => {
    void runTask(async () => {
      await runTask(inner);
      await new Promise<void>(resolve => (finish = resolve));
    });
  });
  // Checked before any time passes, so an overlay that blocked presses only after a delay would
  // fail here.
  expect(screen.getByTestId('busy')).toBeOnTheScreen();
  // Lets the inner task settle, so that the outer one moves on and replaces `finish`. Calling it
  // earlier would end nothing.
  await pass(0);
  expect(inner).toHaveBeenCalled();
  finish();
  await pass(0);
  expect(screen.queryByTestId('busy')).toBeNull();
});

test("the loading overlay stays away while a task waits for the user's answer", async () => {
  renderWithProviders(<VySimpleModal />);
  // Never settles, so the task is still running when the overlay is expected after the answer.
  const saved = jest.fn(() => new Promise(() => undefined));
  act(() => void runTask(async () => (await ask(question)) && saved()));
  // As long as the wait after the press below, which is enough for the overlay to appear. Its
  // absence here is therefore due to the open question.
  await pass(500);
  expect(screen.queryByText('loading...')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '删除' }));
  await pass(500);
  expect(saved).toHaveBeenCalled();
  expect(screen.getByText('loading...')).toBeTruthy();
});

test('loading that ends while an alert is open does not leave the screen blocked', async () => {
  renderWithProviders(<VySimpleModal />);
  act(() => showLoading());
  await pass(500);
  act(() => void $alert('下载完成'));
  await pass(500);
  // Loading ends underneath the open alert, so the overlay must not return once the alert is
  // closed.
  act(hideLoading);
  fireEvent.press(screen.getByRole('button', { name: '确定' }));
  await pass(1000);
  expect([screen.queryByTestId('busy'), screen.queryByText('loading...')]).toEqual([null, null]);
});

test('the upgrade dialog hides the loading overlay until the user declines', async () => {
  renderWithProviders(<AppUploadProvider>{null}</AppUploadProvider>);
  act(() => showUpgradeDialog({ upgradeWay: 'INQUIRY' }));
  await pass(500);
  act(() => showLoading());
  await pass(500);
  expect(screen.queryByText('loading...')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '取消' }));
  await pass(500);
  expect(screen.getByText('loading...')).toBeTruthy();
  // Ends the loading that this test started, since nothing else in it does.
  act(hideLoading);
});
