import type { Push } from './push';

/** Browsers receive no push notifications. */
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
