import type { runtimePermission as RuntimePermission } from './runtimePermission';

/** A browser asks by itself, at first use. */
export const runtimePermission: typeof RuntimePermission = {
  isHeld: () => Promise.resolve(true),
  request: () => Promise.resolve('granted'),
};
