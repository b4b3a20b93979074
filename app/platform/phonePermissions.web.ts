import type { phonePermissions as PhonePermissions } from './phonePermissions';

/** A browser asks by itself, at first use. */
export const phonePermissions: typeof PhonePermissions = names =>
  Promise.resolve(Object.fromEntries(names.map(name => [name, 'granted'] as const)));
