import type { Push } from './push';

/** Nothing is pushed to a browser. */
export const push: Push = {
  setAuth: () => undefined,
  start: () => undefined,
  onNotification: () => undefined,
  onAlias: () => undefined,
  registrationId: () => Promise.resolve(''),
  setAlias: () => undefined,
  deleteAlias: () => undefined,
  setBadge: () => undefined,
};
