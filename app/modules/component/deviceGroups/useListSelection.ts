import { useState } from 'react';
import { type Tickable, heldTicks, type ItemId, type Ticks, ticksOf } from './listSelection';

/** What the user ticks in a list. It outlasts a reload; `items` is undefined while there is no list. */
export function useTicks<Item>({
  items,
  start = [],
  ...choice
}: Omit<Tickable<Item>, 'items'> & {
  items?: readonly Item[];
  /** What is ticked until the user changes something. */
  start?: readonly ItemId[];
}): Ticks<Item> {
  const [ticked, setTicked] = useState<readonly ItemId[]>();
  const wanted = ticked ?? start;
  const held = items ? heldTicks({ items, ...choice }, wanted) : wanted;
  // What comes back to the list later has to be ticked again.
  if (ticked && held.length < ticked.length) setTicked(held);
  return ticksOf({ items: items ?? [], ...choice }, held, setTicked);
}
