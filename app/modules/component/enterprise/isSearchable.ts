/** Shorter names would match too many companies. */
export const isSearchable = (name: string): boolean => name.length >= 2;
