/** The second tap of a hurried finger comes within so many milliseconds after the first one. A later one is meant. */
export const DOUBLE_TAP = 300;
