/** Whether the app runs for its developers, not for the operator's staff. */
export const isDevelopment = __DEV__;
