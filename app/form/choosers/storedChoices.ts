type Described<Key extends string> = { [Name in Key | `${Key}Desc`]?: unknown };

/**
 * Fills pickers from a stored record, which has the text of each code beside it: `level` and `levelDesc`. A code that
 * is no longer offered still shows its text then.
 */
export const storedChoices = <Key extends string>(record: Described<Key>, keys: readonly Key[]) =>
  Object.fromEntries(
    keys.map(key => [key, record[key] ? { value: record[key], label: record[`${key}Desc`] } : undefined]),
  );
