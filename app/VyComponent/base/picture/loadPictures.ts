/** Phones have all pictures at hand; a browser gets those of the screens with the first one. */
export const loadPictures = () => Promise.resolve();
