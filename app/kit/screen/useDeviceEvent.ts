import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { type AppEvent, type AppEvents, events } from '@/services/events';
import { appShell } from '@/services/appShell';

/**
 * Hears an app-wide event while the calling screen is open, and keeps what came last. Without a name it only
 * emits. Nothing is replayed: an event that came before the screen was open is not seen by it. While something from
 * outside lies over the screen it hears nothing: what is done there may be for another screen of its kind.
 */
export function useDeviceEvent<Name extends AppEvent>(
  name?: Name | '' | false,
  callback?: (payload: AppEvents[Name]) => void,
) {
  const [eventData, setEventData] = useState<Partial<AppEvents[Name]>>({});
  const screen = useContext(NavigationRouteContext)?.key ?? '';
  const current = useRef(callback);
  useEffect(() => {
    current.current = callback;
  });

  useEffect(() => {
    if (!name) return;
    return events.on(name, payload => {
      if (appShell.isInterrupted(screen)) return;
      setEventData(payload);
      current.current?.(payload);
    });
  }, [name, screen]);

  return { eventEmit: events.emit, eventData };
}
