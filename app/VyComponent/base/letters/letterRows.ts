export interface Section<Item> {
  /** The section's title, which the letters at the edge refer to. */
  prefix: string;
  items: readonly Item[];
}

export type Row<Item> = { section: Section<Item>; item?: Item };

interface Heights {
  header?: number;
  section: number;
  item: number;
}

/** Puts the sections into one list: the title of each, then its items. Sections without items are left out. */
export const toRows = <Item>(sections: readonly Section<Item>[]): Row<Item>[] =>
  sections
    .filter(({ items }) => items.length > 0)
    .flatMap(section => [{ section }, ...section.items.map(item => ({ section, item }))]);

/** The offset of each row from the top, as all heights are fixed. */
export function offsetsOf(rows: readonly Row<unknown>[], { header = 0, section, item }: Heights): number[] {
  let next = header;
  return rows.map(row => {
    const offset = next;
    next += row.item === undefined ? section : item;
    return offset;
  });
}

/** The offset of the section of each letter. Letters without a section are left out. */
export const letterOffsets = (rows: readonly Row<unknown>[], offsets: readonly number[]) =>
  new Map(
    rows.flatMap(({ section, item }, index) =>
      item === undefined ? [[section.prefix, offsets[index] ?? 0] as const] : [],
    ),
  );
