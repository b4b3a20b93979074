/** What a party is. */
export type PartyNature = 'ENTERPRISE' | 'PERSONAL';

/** Codes that customers and merchants share. Anything but the exact code is a no. */
const is = (code: string) => (value?: string | null) => value === code;

export const isEnterprise = is('ENTERPRISE');
export const isPersonal = is('PERSONAL');
/** @public */
export const hasCooperated = is('COOPERATED');
export const hasVerified = is('VERIFIED');

/** The state of a profile that lacks nothing. */
export const COMPLETED = 'PERFECTED';
/** @public */
export const isPerfect = is(COMPLETED);
