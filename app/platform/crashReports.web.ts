/** Nothing is reported from a browser. */
export const startCrashReports = () => undefined;
export const reportCrash = () => undefined;
