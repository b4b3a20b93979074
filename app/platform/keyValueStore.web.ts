/** Browsers have no keychain, so everything is in the local storage. */
export const keyValueStore = {
  get: (key: string) => Promise.resolve(localStorage.getItem(key)),
  set: (key: string, text: string) => Promise.resolve(localStorage.setItem(key, text)),
  remove: (key: string) => Promise.resolve(localStorage.removeItem(key)),
};
