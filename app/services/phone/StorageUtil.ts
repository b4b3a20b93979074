import { keyValueStore } from '@/platform/keyValueStore';

/** Operations run one after another. Otherwise a slow write could restore a value that was removed after it. */
let last: Promise<unknown> = Promise.resolve();

function inTurn<T>(operation: () => Promise<T>): Promise<T> {
  const result = last.then(operation);
  last = result.catch(() => undefined);
  return result;
}

async function read(key: string): Promise<unknown> {
  const text = await keyValueStore.get(key);
  return (JSON.parse(text ?? '{}') as { value?: unknown }).value;
}

/** The app's storage on the phone. Holds any JSON value under a key, as `{"value": …}`. */
export const StorageUtil = {
  /** Starts the write and returns at once; a failed write leaves the key as it was. */
  setItem(key: string, value: unknown): void {
    const text = JSON.stringify({ value });
    inTurn(() => keyValueStore.set(key, text)).catch(error => $warn(`[Storage] ${key}`, error));
  },

  getItem<T>(key: string): Promise<T | undefined> {
    return inTurn(() => read(key) as Promise<T | undefined>);
  },

  removeItem(key: string): Promise<void> {
    return inTurn(() => keyValueStore.remove(key));
  },

  /** Removes all these keys if the first still has this value. Otherwise, another browser tab has replaced them. */
  removeOwn(keys: [string, ...string[]], value: unknown): void {
    const remove = async () => {
      if ((await read(keys[0])) === value) await Promise.all(keys.map(key => keyValueStore.remove(key)));
    };
    inTurn(remove).catch(error => $warn(`[Storage] ${keys[0]}`, error));
  },
};
