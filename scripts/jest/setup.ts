/** The app's global functions, loaded when a test first calls one: most tests need none. */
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
      // Loaded later, they would take the place of what the test sets.
      jest.requireActual('@/globals');
      Object.defineProperty(globalThis, name, { value, writable: true, configurable: true });
    },
  });
}

/**
 * The app's own log lines would bury the results, and so would the warning about functions handed to a screen, which
 * the app ignores. What else packages complain about stays visible.
 */
const EXPECTED =
  / \| .+ \| (DEBUG|INFO|WARN|ERROR) :|^Non-serializable values were found in the navigation state/;

for (const level of ['debug', 'info', 'warn', 'error'] as const) {
  const write = console[level].bind(console);
  console[level] = (...values: unknown[]) => {
    if (!EXPECTED.test(String(values[0]))) write(...values);
  };
}

/** Nothing is laid out here, yet what opens beside a view asks where that one stands, and lists ask how high a row is. */
const { default: views } = jest.requireActual<{ default: Record<'measure' | 'measureLayout', jest.Mock> }>(
  '@react-native/jest-preset/jest/MockNativeMethods',
);
views.measure.mockImplementation((then: (...place: number[]) => void) => then(0, 0, 0, 0, 0, 0));
views.measureLayout.mockImplementation((_view: unknown, then: (...place: number[]) => void) =>
  then(0, 0, 375, 40),
);

/** Goes by the date, which fake timers move on, and which doesn't begin anew with the next test. */
performance.now = () => Date.now();
