import { NativeModules } from 'react-native';

/** The native functions of the analytics service. */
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

/** Missing in builds without the service's SDK. Starting the service fails there, and nothing is reported. */
export const AnalyticsNative = (NativeModules as { AnalyticsNative?: AnalyticsNative }).AnalyticsNative;
