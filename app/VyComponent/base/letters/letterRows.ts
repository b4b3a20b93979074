export interface Section<Item> {
  /** Its title, by which the index finds it. */
  prefix: string;
  items: readonly Item[];
}

export type Row<Item> = { section: Section<Item>; item?: Item };

interface Heights {
  header?: number;
  section: number;
  item: number;
}

/** The sections one under another: the title of each, then its items. A section without items has no title either. */
export const toRows = <Item>(sections: readonly Section<Item>[]): Row<Item>[] =>
  sections
    .filter(({ items }) => items.length > 0)
    .flatMap(section => [{ section }, ...section.items.map(item => ({ section, item }))]);

/** How far down each row begins, as all heights are fixed. */
export function offsetsOf(rows: readonly Row<unknown>[], { header = 0, section, item }: Heights): number[] {
  let next = header;
  return rows.map(row => {
    const offset = next;
    next += row.item === undefined ? section : item;
    return offset;
  });
}

/** How far down the section of each letter begins. Letters without one are left out. */
export const letterOffsets = (rows: readonly Row<unknown>[], offsets: readonly number[]) =>
  new Map(
    rows.flatMap(({ section, item }, index) =>
      item === undefined ? [[section.prefix, offsets[index] ?? 0] as const] : [],
    ),
  );
