import { useEffect, useRef, useState } from 'react';
import { type DictItem, type DictKey, dictStore } from '@/stores/dictStore';

/** The lists that the pickers of a form offer, by name. Until they are there, and when they can't be had, a list is empty. */
export function useDictLists<Key extends DictKey>(...keys: Key[]): { [Name in Key]?: DictItem[] } {
  const [lists, setLists] = useState<{ [Name in Key]?: DictItem[] }>({});
  const first = useRef(keys);
  useEffect(() => void dictStore.getCombinationList(first.current, setLists), []);
  return lists;
}
