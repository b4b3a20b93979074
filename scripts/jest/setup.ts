/** The app's global functions. They load when a test first uses one, as most tests need none. */
const NAMES = [
  '$navigate',
  '$push',
  '$replace',
  '$reset',
  '$pop',
  '$goBack',
  '$showCommonModal',
  '$hideCommonModal',
  '$logger',
  '$log',
  '$error',
  '$debug',
  '$warn',
  '$toast',
  '$toastTop',
  '$longToast',
  '$alert',
  '$showLoading',
  '$hideLoading',
];

for (const name of NAMES) {
  Object.defineProperty(globalThis, name, {
    configurable: true,
    get() {
      jest.requireActual('@/globals');
      return (globalThis as Record<string, unknown>)[name];
    },
    set(value) {
      // Loaded later, the app's functions would replace the one that the test sets.
      jest.requireActual('@/globals');
      Object.defineProperty(globalThis, name, { value, writable: true, configurable: true });
    },
  });
}

/**
 * Hidden, as they would bury the results: the app's own log lines, and the warning about functions in a screen's
 * parameters, which doesn't matter to this app. All other warnings stay visible.
 */
const EXPECTED =
  / \| .+ \| (DEBUG|INFO|WARN|ERROR) :|^Non-serializable values were found in the navigation state/;

for (const level of ['debug', 'info', 'warn', 'error'] as const) {
  const write = console[level].bind(console);
  console[level] = (...values: unknown[]) => {
    if (!EXPECTED.test(String(values[0]))) write(...values);
  };
}

/** Tests have no layout. These mocks are for menus, which open next to a view, and lists, which measure their rows. */
const { default: views } = jest.requireActual<{ default: Record<'measure' | 'measureLayout', jest.Mock> }>(
  '@react-native/jest-preset/jest/MockNativeMethods',
);
views.measure.mockImplementation((then: (...place: number[]) => void) => then(0, 0, 0, 0, 0, 0));
views.measureLayout.mockImplementation((_view: unknown, then: (...place: number[]) => void) =>
  then(0, 0, 375, 40),
);

/** Follows the date, which fake timers can advance, and which doesn't start from 0 again in the next test. */
performance.now = () => Date.now();
