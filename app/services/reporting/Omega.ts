import { AnalyticsUtil } from './AnalyticsUtil';
import type { AnalyticsEvent } from './EventIds';
import { checkPermissions, getAmapGeolocation } from '../places/location';

interface Place {
  lat: number;
  lng: number;
}

const NOWHERE: Place = { lat: -1, lng: -1 };

/** Sends events to the analytics service, each with the user's location. */
export class EventSender {
  /** The start of timed events, by their id: web pages pass a new event object with each call. */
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
