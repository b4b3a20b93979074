/**
 * The names of all feature screens. What comes from outside (a push, a message, a web page) may open these only.
 * The app's shell fills in the names.
 */
export const featureScreens = new Set<string>();
