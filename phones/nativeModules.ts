/** What native code returns, by `module.member`. The values follow the sources of the packages. */
export type Answers = Record<string, unknown>;

/** Modules that are also missing on real phones with this app. */
const ABSENT = /^(PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|AnalyticsNative|ExpoUpdates|EXDevLauncher)$/;

const nothing = () => undefined;
const everyModule: Answers = { getConstants: () => ({}), addListener: () => ({ remove: nothing }) };
class AnyClass {}

/** A simulated native module. It has every member, as only its JavaScript side knows which ones there are. */
function moduleOf(name: string, answers: Answers): object | undefined {
  if (ABSENT.test(name)) return undefined;
  const get = (_none: object, key: string | symbol): unknown => {
    if (typeof key === 'symbol' || key === 'then') return undefined;
    const answer = answers[`${name}.${key}`] ?? everyModule[key];
    if (answer === undefined && /^[A-Z][a-z]/.test(key)) return AnyClass;
    // Only modules written in C++ return a value at once. All others return a promise.
    return answer ?? (name.endsWith('Cxx') ? nothing : () => Promise.resolve());
  };
  return new Proxy({}, { get });
}

/** All native modules by their names. */
export const nativeModules = (answers: Answers) =>
  new Proxy<Record<string, object | undefined>>(
    {},
    {
      get: (made, name) => (typeof name === 'string' ? (made[name] ??= moduleOf(name, answers)) : undefined),
    },
  );
