import { groupBy, mapValues } from 'es-toolkit';

/** A code of the server, with the text that is shown for it. */
export interface EnumOption<Value = string> {
  label: string;
  value: Value;
  /** The colour of its tag. */
  color?: string;
}

type Row = string | { label: string; value?: unknown; color?: string };

type OptionOf<Key, Entry> = EnumOption<Entry extends { value: infer Value } ? Value : Key>;

/** A table of options, which keeps their order. If the code equals the key, the label is enough. */
export const enumTable = <const Rows extends Record<string, Row>>(rows: Rows) =>
  Object.fromEntries(
    Object.entries(rows).map(([key, row]) => [
      key,
      { value: key, ...(typeof row === 'string' ? { label: row } : row) },
    ]),
  ) as { [Key in keyof Rows]: OptionOf<Key, Rows[Key]> };

/** A table of codes that have no label. */
export const codeTable = <const Code extends string>(codes: readonly Code[]) =>
  Object.fromEntries(codes.map(code => [code, code])) as { [Key in Code]: Key };

type Table = Record<string, EnumOption<unknown>>;

/** Finds the option with this code. Don't look it up by key, as some keys differ from their code. */
export const optionOf = (table: Table, code: unknown): EnumOption<unknown> | undefined =>
  Object.values(table).find(({ value }) => value === code);

/** The codes of a table, grouped by the colour of their tags. */
export const codesByColor = (table: Table): Record<string, string[]> =>
  mapValues(
    groupBy(Object.values(table), ({ color = 'none' }) => color),
    options => options.map(({ value }) => String(value)),
  );

export const labelOf = (table: Table, code: unknown): string | undefined => optionOf(table, code)?.label;
