/** A second tap within this many milliseconds after the first one is accidental. A later one is intended. */
export const DOUBLE_TAP = 300;
