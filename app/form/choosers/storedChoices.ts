type Described<Key extends string> = { [Name in Key | `${Key}Desc`]?: unknown };

/**
 * The choices of pickers in a stored record, which has the text of each code beside it: `level` and `levelDesc`.
 * So a code shows as it was chosen, also when it is no longer offered.
 */
export const storedChoices = <Key extends string>(record: Described<Key>, keys: readonly Key[]) =>
  Object.fromEntries(
    keys.map(key => [key, record[key] ? { value: record[key], label: record[`${key}Desc`] } : undefined]),
  );
