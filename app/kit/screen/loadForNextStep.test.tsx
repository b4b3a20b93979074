/*
 * Checks that `loadForNextStep` drops its result once the user has moved on, whichever way they
 * did so.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen, advanceTime } from '@tests/openScreen';
import { ask } from './ask';
import { loadForNextStep } from './loadForNextStep';
import { runTask } from './runTask';

/**
 * Keeps the competing request or task pending until the test ends.
 */
const never = () => new Promise<void>(() => undefined);

test.each<[what: string, meanwhile: () => void, isCalledBack: boolean]>([
  ['waits', () => undefined, true],
  ['goes back', () => $goBack(), false],
  ['opens another screen', () => $navigate('MessageCenter'), false],
  ['opens a dialog', () => void ask({ title: '退出吗' }), false],
  ['loads something else', () => void loadForNextStep(never), false],
  ['saves', () => void runTask(never), false],
])(
  'loadForNextStep returns a result only while the user waits for it: the user %s',
  async (_what, meanwhile, isCalledBack) => {
    await openScreen('Setting');
    let answer: (document: string) => void = () => undefined;
    const open = jest.fn();
    act(() => void loadForNextStep(() => new Promise(resolve => (answer = resolve))).then(open));
    // Covers two ticks of the 400 ms interval that turns the loading indicator on.
    await advanceTime(900);
    expect(screen.getByText('loading...')).toBeOnTheScreen();
    // The indicator shows without blocking presses, unlike a running task.
    expect(screen.queryByTestId('busy')).toBeNull();

    act(meanwhile);
    await advanceTime(900);
    act(() => answer('合同.pdf'));
    await advanceTime();
    // The promise resolves in either case, so `open` is called even for an abandoned load, but
    // then with undefined.
    expect(open).toHaveBeenCalledWith(isCalledBack ? '合同.pdf' : undefined);
  },
);
