/** Shorter names find too much. */
export const isSearchable = (name: string): boolean => name.length >= 2;
