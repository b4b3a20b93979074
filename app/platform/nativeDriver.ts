/** Whether animations can run natively. The name fits `Animated.timing(value, { toValue, useNativeDriver })`. */
export const useNativeDriver = true;
