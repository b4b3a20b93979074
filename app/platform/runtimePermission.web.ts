import type { runtimePermission as RuntimePermission } from './runtimePermission';

/** Browsers ask the user by themselves, at first use. */
export const runtimePermission: typeof RuntimePermission = {
  isHeld: () => Promise.resolve(true),
  request: () => Promise.resolve('granted'),
};
