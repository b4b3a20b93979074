import { keyValueStore } from '@/platform/keyValueStore';

/** Operations run one after another, so a late write never brings back what was removed after it. */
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

/** Everything the app keeps on the phone: any JSON value under a key, stored as `{"value": …}`. */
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

  /** Removes what was stored together, unless the first of it has been replaced since: then it is somebody else's. */
  removeOwn(keys: [string, ...string[]], value: unknown): void {
    const remove = async () => {
      if ((await read(keys[0])) === value) await Promise.all(keys.map(key => keyValueStore.remove(key)));
    };
    inTurn(remove).catch(error => $warn(`[Storage] ${keys[0]}`, error));
  },
};
