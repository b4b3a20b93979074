import type { HotUpdate } from './hotUpdate';

/** Browsers always load the latest release. */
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
