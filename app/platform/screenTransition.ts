/** The duration of the transition to a new screen, in milliseconds. Lists start loading only after it. */
export const SCREEN_TRANSITION = 100;
