/** Whether a party is an enterprise or a person. */
export type PartyNature = 'ENTERPRISE' | 'PERSONAL';

/** Codes that customers and merchants share. A missing or unknown code counts as no. */
const is = (code: string) => (value?: string | null) => value === code;

export const isEnterprise = is('ENTERPRISE');
export const isPersonal = is('PERSONAL');
/** @public */
export const hasCooperated = is('COOPERATED');
export const hasVerified = is('VERIFIED');

/** The status of a complete profile. */
export const COMPLETED = 'PERFECTED';
/** @public */
export const isPerfect = is(COMPLETED);
