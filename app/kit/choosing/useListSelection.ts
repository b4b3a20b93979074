import { useState } from 'react';
import {
  type SelectableList,
  availableIds,
  type ItemId,
  type ListSelection,
  listSelection,
} from './listSelection';

/**
 * The items that the user has ticked in a list. They stay ticked when it reloads; `items` is undefined until it has
 * loaded.
 */
export function useListSelection<Item>({
  items,
  start = [],
  ...choice
}: Omit<SelectableList<Item>, 'items'> & {
  items?: readonly Item[];
  /** What is ticked until the user changes something. */
  start?: readonly ItemId[];
}): ListSelection<Item> {
  const [ticked, setTicked] = useState<readonly ItemId[]>();
  const wanted = ticked ?? start;
  const available = items ? availableIds({ items, ...choice }, wanted) : wanted;
  // An item that returns to the list later has to be ticked again.
  if (ticked && available.length < ticked.length) setTicked(available);
  return listSelection({ items: items ?? [], ...choice }, available, setTicked);
}
