import { useEffect, useRef, useState } from 'react';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { type DictCode, dictStore } from '@/stores/dictStore';

type DictLists = Partial<Record<DictCode, object[]>>;

const STORAGE_KEY = 'dictData';

const getData = (code: DictCode) => dictStore.getData<object>(code);

async function listsOf(codes: readonly DictCode[], refresh: boolean): Promise<DictLists | undefined> {
  const stored = await StorageUtil.getItem<DictLists>(STORAGE_KEY);
  if (stored && !refresh) return stored;
  if (!codes.length) return undefined;
  const lists = await Promise.all(codes.map(getData));
  const loaded: DictLists = Object.fromEntries(codes.map((code, index) => [code, lists[index]]));
  StorageUtil.setItem(STORAGE_KEY, loaded);
  return loaded;
}

/**
 * Loads the lists behind pickers, and stores them on the phone for later screens. Stored lists are returned as they
 * are, whatever `codes` says, so a screen that needs other lists has to set `refresh`.
 */
export function useDictListData(
  codes: readonly DictCode[] = [],
  onLoaded?: (lists: DictLists) => void,
  refresh = false,
) {
  const [data, setData] = useState<DictLists>();
  const asked = useRef({ codes, onLoaded, refresh });
  useEffect(() => {
    const { codes, onLoaded, refresh } = asked.current;
    const load = async () => {
      const lists = await listsOf(codes, refresh);
      if (!lists) return;
      setData(lists);
      onLoaded?.(lists);
    };
    load().catch(error => $warn('[useDictListData]', error));
  }, []);
  return { data, getData };
}
