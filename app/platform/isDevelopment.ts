/** Whether the app runs for its developers, not for its users. */
export const isDevelopment = __DEV__;
