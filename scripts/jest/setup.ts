/** The app's global functions, loaded when a test first calls one: most tests need none. */
const NAMES = [
  ...['$navigate', '$push', '$replace', '$reset', '$pop', '$goBack', '$showCommonModal', '$hideCommonModal'],
  ...['$logger', '$log', '$error', '$debug', '$warn'],
  ...['$toast', '$toastTop', '$longToast', '$alert', '$showLoading', '$hideLoading'],
];

for (const name of NAMES) {
  Object.defineProperty(globalThis, name, {
    configurable: true,
    get() {
      jest.requireActual('@/globals');
      return (globalThis as Record<string, unknown>)[name];
    },
    set(value) {
      Object.defineProperty(globalThis, name, { value, writable: true, configurable: true });
    },
  });
}

/** The app's own log lines would bury the results. What packages complain about stays visible. */
const OWN_LINE = / \| .+ \| (DEBUG|INFO|WARN|ERROR) :/;

for (const level of ['debug', 'info', 'warn', 'error'] as const) {
  const write = console[level].bind(console);
  console[level] = (...values: unknown[]) => {
    if (!OWN_LINE.test(String(values[0]))) write(...values);
  };
}

/** Nothing is laid out here, yet what opens beside a view asks where that view stands. */
const { default: views } = jest.requireActual<{ default: { measure: jest.Mock } }>(
  '@react-native/jest-preset/jest/MockNativeMethods',
);
views.measure.mockImplementation((then: (...place: number[]) => void) => then(0, 0, 0, 0, 0, 0));
