/** In a browser a new screen is there at once. */
export const WAY_IN = 0;
