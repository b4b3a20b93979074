import type { AnalyticsNative as Native } from './analytics';

/** The service counts phones only. */
export const AnalyticsNative: Native | undefined = undefined;
