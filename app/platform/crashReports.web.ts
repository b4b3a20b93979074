/** Browsers send no crash reports. */
export const startCrashReports = () => undefined;
export const reportCrash = () => undefined;
