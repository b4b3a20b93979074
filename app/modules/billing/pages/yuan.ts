/** Shows an amount exactly as the server sends it; 0 if it is missing. */
export const yuan = (amount?: number | string): string => `${amount || 0}元`;
