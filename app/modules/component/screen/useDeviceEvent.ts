import { useEffect, useRef, useState } from 'react';
import { type AppEvent, type AppEvents, events } from '@/services/events';

/**
 * Hears an app-wide event while the calling screen is open, and keeps what came last. Without a name it only
 * emits. Nothing is replayed: an event that came before the screen was open is not seen by it.
 */
export function useDeviceEvent<Name extends AppEvent>(
  name?: Name | '' | false,
  callback?: (payload: AppEvents[Name]) => void,
) {
  const [eventData, setEventData] = useState<Partial<AppEvents[Name]>>({});
  const current = useRef(callback);
  useEffect(() => {
    current.current = callback;
  });

  useEffect(() => {
    if (!name) return;
    return events.on(name, payload => {
      setEventData(payload);
      current.current?.(payload);
    });
  }, [name]);

  return { eventEmit: events.emit, eventData };
}
