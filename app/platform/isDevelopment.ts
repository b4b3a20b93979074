/** Whether those who work on the app use it, not those who work with it. */
export const isDevelopment = __DEV__;
