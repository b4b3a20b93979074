/** Milliseconds that a new screen slides in, and that its lists leave it alone. */
export const WAY_IN = 100;
