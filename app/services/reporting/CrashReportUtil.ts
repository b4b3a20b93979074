import { CRASH_REPORT_DSN } from '@/config/settings';
import { startCrashReports } from '@/platform/crashReports';
import { withoutRequestContents } from './withoutRequestContents';

export const CrashReportUtil = {
  initSDK: () => startCrashReports({ dsn: CRASH_REPORT_DSN, clean: withoutRequestContents }),
};
