import type { phonePermissions as PhonePermissions } from './phonePermissions';

/** Browsers ask the user by themselves, at first use. */
export const phonePermissions: typeof PhonePermissions = names =>
  Promise.resolve(Object.fromEntries(names.map(name => [name, 'granted'] as const)));
