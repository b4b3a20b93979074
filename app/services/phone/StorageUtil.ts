import { keyValueStore } from '@/platform/keyValueStore';

/** Operations run one after another, so a late write never brings back what was removed after it. */
let last: Promise<unknown> = Promise.resolve();

function inTurn<T>(operation: () => Promise<T>): Promise<T> {
  const result = last.then(operation);
  last = result.catch(() => undefined);
  return result;
}

/** Everything the app keeps on the phone: any JSON value under a key, stored as `{"value": …}`. */
export const StorageUtil = {
  /** Starts the write and returns at once; a failed write leaves the key as it was. */
  setItem(key: string, value: unknown): void {
    const text = JSON.stringify({ value });
    inTurn(() => keyValueStore.set(key, text)).catch(error => $warn(`[Storage] ${key}`, error));
  },

  getItem<T>(key: string): Promise<T | undefined> {
    return inTurn(async () => {
      const text = await keyValueStore.get(key);
      return (JSON.parse(text ?? '{}') as { value?: T }).value;
    });
  },

  removeItem(key: string): Promise<void> {
    return inTurn(() => keyValueStore.remove(key));
  },
};
