/** In a browser a new screen is there at once. */
export const SCREEN_TRANSITION = 0;
