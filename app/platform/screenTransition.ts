/** Milliseconds of the transition to a new screen, in which its lists leave it alone. */
export const SCREEN_TRANSITION = 100;
