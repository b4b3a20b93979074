/** On phones, all code is part of the installed app. */
export const codePrefetch = {
  add: (_load: () => Promise<unknown>): void => undefined,
  addFirst: (_load: () => Promise<unknown>): void => undefined,
  fetch: (_isQuiet: () => boolean): void => undefined,
};
