import { NativeModules } from 'react-native';

/** The analytics service's own operations. */
export interface AnalyticsNative {
  getInfo: () => Promise<unknown>;
  initSDK: (options: { appKey: string; debug: string; channel: string }) => Promise<unknown>;
  onEvent: (eventId: string) => void;
  onEventWithLabel: (eventId: string, label: string) => void;
  onEventWithMap: (eventId: string, params: object) => void;
  onEventWithMapAndCount: (eventId: string, params: object, count: number) => void;
  onPageStart: (name: string) => void;
  onPageEnd: (name: string) => void;
}

/** Absent in a build without the service's SDK; starting it fails then, and nothing is reported. */
export const AnalyticsNative = (NativeModules as { AnalyticsNative?: AnalyticsNative }).AnalyticsNative;
