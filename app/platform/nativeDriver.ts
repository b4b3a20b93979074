/** Whether animations run on a thread of their own. Named for `Animated.timing(value, { toValue, useNativeDriver })`. */
export const useNativeDriver = true;
