import { toList } from '@/api/normalizeReply';

/** Loads the lists of several keys in parallel. If one can't be loaded, it is empty, so that the form still opens. */
export async function loadLists<Key extends string, Item>(
  keys: readonly Key[],
  load: (key: Key) => Promise<Item[] | undefined>,
): Promise<Record<Key, Item[]>> {
  const lists = await Promise.all(
    keys.map(async key => [key, toList<Item>(await load(key).catch(() => undefined))] as const),
  );
  return Object.fromEntries(lists) as Record<Key, Item[]>;
}
