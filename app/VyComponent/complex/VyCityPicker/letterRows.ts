export interface Section<Item> {
  /** The letter that the index finds it by. */
  prefix: string;
  items: Item[];
}

export type Row<Item> = { section: Section<Item>; item?: Item };

/** The sections one under another: the title of each, then its items. */
export const toRows = <Item>(sections: Section<Item>[]): Row<Item>[] =>
  sections.flatMap(section => [{ section }, ...section.items.map(item => ({ section, item }))]);

interface Heights {
  header: number;
  section: number;
  item: number;
}

/** How far down each row begins, as all heights are fixed. */
export function offsetsOf<Item>(rows: Row<Item>[], { header, section, item }: Heights): number[] {
  let next = header;
  return rows.map(row => {
    const offset = next;
    next += row.item === undefined ? section : item;
    return offset;
  });
}

/** Where a letter of the index leads: to its section, or, when no city has that letter, to the next one that is there. */
export function rowOfLetter<Item>(rows: Row<Item>[], letters: string[], letter: string): number {
  const later = letters.slice(letters.indexOf(letter));
  const found = later
    .map(one => rows.findIndex(({ section, item }) => item === undefined && section.prefix === one))
    .find(index => index >= 0);
  return found ?? rows.length - 1;
}
