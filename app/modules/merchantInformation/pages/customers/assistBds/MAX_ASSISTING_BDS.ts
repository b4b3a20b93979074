/** For one customer. */
export const MOST_ASSISTING_BDS = 5;
