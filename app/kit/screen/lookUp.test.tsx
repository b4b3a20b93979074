/*
 * Checks that `lookUp` gives its result only to a user who is still waiting in the same place.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';
import { ask } from './ask';
import { lookUp } from './lookUp';
import { runTask } from './runTask';

const never = () => new Promise<void>(() => undefined);

test.each<[what: string, meanwhile: () => void, isCalledBack: boolean]>([
  ['waits', () => undefined, true],
  ['goes back', () => $goBack(), false],
  ['opens another screen', () => $navigate('MessageCenter'), false],
  ['opens a dialog', () => void ask({ title: '退出吗' }), false],
  ['presses something else that leads on', () => void lookUp(never), false],
  ['saves', () => void runTask(never), false],
])('who %s while something is read for them', async (_what, meanwhile, isCalledBack) => {
  await openScreen('Setting');
  let answer: (document: string) => void = () => undefined;
  const open = jest.fn();
  // `lookUp` calls its loader at once, so `answer` is already the real resolver when the test uses
  // it.
  act(() => void lookUp(() => new Promise(resolve => (answer = resolve))).then(open));
  await pass(900);
  expect(screen.getByText('loading...')).toBeOnTheScreen();
  expect(screen.queryByTestId('busy')).toBeNull();

  act(meanwhile);
  // Lets the interval notice the change before the result arrives. Once unwanted, a request stays
  // so, even if the user were to return.
  await pass(900);
  act(() => answer('合同.pdf'));
  await pass();
  expect(open).toHaveBeenCalledWith(isCalledBack ? '合同.pdf' : undefined);
});
