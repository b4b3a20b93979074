import type { AnalyticsNative as Native } from './analytics';

/** The analytics service only supports phones. */
export const AnalyticsNative: Native | undefined = undefined;
