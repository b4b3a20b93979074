/** Browsers show new screens without a transition. */
export const SCREEN_TRANSITION = 0;
