/** A browser keeps what servers allow it to, and nothing that was picked. */
export const pictureCache = { clearPicked: () => Promise.resolve(), clear: () => Promise.resolve() };
