/** Whether the app runs for its developers, not for our staff. */
export const isDevelopment = __DEV__;
