import { AnalyticsUtil } from './AnalyticsUtil';
import type { AnalyticsEvent } from './EventIds';
import { checkPermissions, getAmapGeolocation } from '../places/location';

interface Place {
  lat: number;
  lng: number;
}

const NOWHERE: Place = { lat: -1, lng: -1 };

/** Sends what users do to the analytics service, each event with the place where it happened. */
export class EventSender {
  /** Start of timed events, by event id: a web page names its events anew in each call. */
  private readonly starts = new Map<string, number>();

  constructor(private readonly locate: () => Promise<Place | undefined> = () => Promise.resolve(NOWHERE)) {}

  init(): boolean {
    void AnalyticsUtil.initSDK();
    return true;
  }

  isReady(): boolean {
    return AnalyticsUtil.isInit;
  }

  async injectCommon(params: object = {}): Promise<object> {
    const place = await this.locate().catch(error => $log('injectCommon NO permission', error) as undefined);
    return { ...params, ...(place ?? NOWHERE) };
  }

  async onEvent({ eventId }: AnalyticsEvent, params?: object, count?: number): Promise<void> {
    const complete = await this.injectCommon(params);
    $log(`Omega [onEvent]: ${eventId}`);
    if (count) AnalyticsUtil.onEventWithCount(eventId, complete, count);
    else AnalyticsUtil.onEvent(eventId, complete);
  }

  onEventBegin({ eventId }: AnalyticsEvent): void {
    $log(`Omega [onEventBegin]: ${eventId}`);
    this.starts.set(eventId, Date.now());
  }

  /** Sends the event with the milliseconds since it began. */
  onEventEnd(event: AnalyticsEvent, params?: object): void {
    const now = Date.now();
    const duration = now - (this.starts.get(event.eventId) ?? now);
    void this.onEvent(event, { ...params, duration });
  }
}

export const Omega = new EventSender(async () => {
  const position = (await checkPermissions()) ? await getAmapGeolocation() : undefined;
  return position && { lat: position.latitude, lng: position.longitude };
});
