import { difference, union } from 'es-toolkit';

export type ItemId = string | number;
type Ids = readonly ItemId[];

/** A box to tick: beside one device, over a group of them, or over all. */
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

/** What there is to choose from. */
export interface SelectableList<Item> {
  items: readonly Item[];
  idOf: (item: Item) => ItemId | undefined;
  /** It is shown, and can't be chosen. */
  isLocked?: (item: Item) => boolean;
}

/** Ticks on what has left the list, or was locked meanwhile, no longer hold. */
export const availableIds = <Item>({ items, idOf, isLocked }: SelectableList<Item>, ticked: Ids): Ids =>
  ticked.filter(id => items.some(item => idOf(item) === id && !isLocked?.(item)));

/**
 * A box is ticked when all that can be chosen under it is; where nothing can be, it is locked. A press ticks what is
 * missing, or clears everything under it.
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
