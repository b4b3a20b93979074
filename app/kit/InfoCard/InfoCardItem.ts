import type { Tag } from '../display/TagRow';
import type { ShownItem } from '../values/ShownItem';

/** A label and its value in a card. */
export interface InfoCardItem extends ShownItem {
  /** False leaves the item out. */
  visible?: boolean;
  /** Leaves the item's place empty. */
  hidden?: boolean;
  /** Takes the whole width of the two columns. */
  alone?: boolean;
  /** Hollow tags under the value. */
  subTags?: readonly Tag[];
  /** A press anywhere on the item does what one on its value does, and never opens the card. */
  wholeLine?: boolean;
}

/** Arranges items in two columns, row by row. An item that is `alone` has its row to itself. */
export function gridRows<Item extends InfoCardItem>(items: readonly Item[]): Item[][] {
  const rows: Item[][] = [];
  for (const item of items) {
    const row = rows.at(-1);
    if (row?.length === 1 && !row[0]?.alone && !item.alone) row.push(item);
    else rows.push([item]);
  }
  return rows;
}
