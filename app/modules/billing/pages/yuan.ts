/** An amount as the server has it; a missing one is 0. */
export const yuan = (amount?: number | string): string => `${amount || 0}元`;
