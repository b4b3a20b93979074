import { difference, union } from 'es-toolkit';

export type ItemId = string | number;
type Ids = readonly ItemId[];

/** A checkbox: for one item, for a group of them, or for all. */
export interface CheckboxState {
  checked: boolean;
  disabled: boolean;
  onPress: () => void;
}

export interface ListSelection<Item> {
  /** What is ticked, in the order of the list. */
  chosen: Item[];
  checkboxFor: (items: readonly Item[]) => CheckboxState;
}

/** The list to choose from. */
export interface SelectableList<Item> {
  items: readonly Item[];
  idOf: (item: Item) => ItemId | undefined;
  /** Whether an item is shown, but can't be ticked. */
  isLocked?: (item: Item) => boolean;
}

/** Drops the ticks of items that have left the list or were locked meanwhile. */
export const availableIds = <Item>({ items, idOf, isLocked }: SelectableList<Item>, ticked: Ids): Ids =>
  ticked.filter(id => items.some(item => idOf(item) === id && !isLocked?.(item)));

/**
 * The checkbox of a group is ticked if all its items that can be ticked are. If there are none, it is disabled. A
 * press ticks the missing items, or unticks all.
 */
export function listSelection<Item>(
  { items, idOf, isLocked }: SelectableList<Item>,
  ticked: Ids,
  change: (ticked: Ids) => void,
): ListSelection<Item> {
  const idsOf = (some: readonly Item[]) =>
    some.filter(item => !isLocked?.(item)).flatMap(item => idOf(item) ?? []);
  const isTicked = (id: ItemId) => ticked.includes(id);
  return {
    chosen: items.filter(item => idsOf([item]).some(isTicked)),
    checkboxFor(some) {
      const ids = idsOf(some);
      const checked = ids.length > 0 && ids.every(isTicked);
      return {
        checked,
        disabled: ids.length === 0,
        onPress: () => change(checked ? difference(ticked, ids) : union(ticked, ids)),
      };
    },
  };
}
