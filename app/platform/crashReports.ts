import * as Sentry from '@sentry/react-native';

export interface CrashReportOptions {
  dsn: string;
  /** Takes out of a part of a report what must not leave the phone. */
  clean: <Part>(part: Part) => Part;
}

/** The native half would note the address of every request, query included. The app's own half notes them cleaned. */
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

/** A failure that the app lives on after. */
export const reportCrash = (error: unknown): void => void Sentry.captureException(error);
