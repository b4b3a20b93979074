import * as Sentry from '@sentry/react-native';

export interface CrashReportOptions {
  dsn: string;
  /** Removes what mustn't leave the phone from a part of a report. */
  clean: <Part>(part: Part) => Part;
}

/** The native SDK would record full request addresses, queries included. The JavaScript SDK records them cleaned. */
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false };

export function startCrashReports({ dsn, clean }: CrashReportOptions): void {
  // A second start would trace every request twice.
  if (Sentry.getClient()) return;
  Sentry.init({
    ...NATIVE_OPTIONS,
    enabled: true,
    dsn,
    tracesSampleRate: 1,
    sendDefaultPii: false,
    beforeBreadcrumb: breadcrumb => (breadcrumb.category === 'console' ? null : clean(breadcrumb)),
    beforeSend: clean,
    beforeSendTransaction: clean,
  });
}

/** Reports an error that didn't crash the app. */
export const reportCrash = (error: unknown): void => void Sentry.captureException(error);
