/** Browsers cache pictures as the server allows, and keep no copies of picked files. */
export const pictureCache = { clearPicked: () => Promise.resolve(), clear: () => Promise.resolve() };
