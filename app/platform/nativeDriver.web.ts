/** Browsers animate on the page's one thread. */
export const useNativeDriver = false;
