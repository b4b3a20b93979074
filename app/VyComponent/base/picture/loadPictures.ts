/** Phones have all pictures in their bundle. A browser loads those of the screens together with the first screen. */
export const loadPictures = () => Promise.resolve();
