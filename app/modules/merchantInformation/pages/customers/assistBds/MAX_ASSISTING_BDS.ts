/** The maximum for one customer. */
export const MAX_ASSISTING_BDS = 5;
