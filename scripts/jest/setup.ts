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
