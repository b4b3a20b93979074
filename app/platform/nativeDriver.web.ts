/** Browsers have no native driver. */
export const useNativeDriver = false;
