import type { HotUpdate } from './hotUpdate';

/** A page is always the newest one. */
export const hotUpdate: HotUpdate = {
  confirm: () => Promise.resolve(),
  check: () => Promise.resolve(null),
  current: () => Promise.resolve(null),
  clear: () => undefined,
  sync: (_options, onStatus) => {
    onStatus('upToDate');
    return Promise.resolve('upToDate');
  },
  allowRestart: () => undefined,
  disallowRestart: () => undefined,
  restart: () => undefined,
};
