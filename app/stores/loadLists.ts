import { toList } from '@/api/normalizeReply';

/** Loads the lists of several keys side by side. One that can't be had is empty, so that a form still opens. */
export async function loadLists<Key extends string, Item>(
  keys: readonly Key[],
  load: (key: Key) => Promise<Item[] | undefined>,
): Promise<Record<Key, Item[]>> {
  const lists = await Promise.all(
    keys.map(async key => [key, toList<Item>(await load(key).catch(() => undefined))] as const),
  );
  return Object.fromEntries(lists) as Record<Key, Item[]>;
}
