/** What native code answers, by module and member, as its packages' sources have it. */
export type Answers = Record<string, unknown>;

/** Modules that this app's phones don't have either. */
const ABSENT = /^(PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|AnalyticsNative|ExpoUpdates|EXDevLauncher)$/;

const nothing = () => undefined;
const everyModule: Answers = { getConstants: () => ({}), addListener: () => ({ remove: nothing }) };
class AnyClass {}

/** A native module. It has whatever is asked for, as its own half in JavaScript alone knows what that is. */
function moduleOf(name: string, answers: Answers): object | undefined {
  if (ABSENT.test(name)) return undefined;
  const get = (_none: object, key: string | symbol): unknown => {
    if (typeof key === 'symbol' || key === 'then') return undefined;
    const answer = answers[`${name}.${key}`] ?? everyModule[key];
    if (answer === undefined && /^[A-Z][a-z]/.test(key)) return AnyClass;
    // Only modules in C++ answer at once.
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
