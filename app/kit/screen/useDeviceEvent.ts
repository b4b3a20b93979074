import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { type AppEvent, type AppEvents, events } from '@/services/events';
import { appShell } from '@/services/appShell';

/**
 * Subscribes to an app-wide event while the calling screen is open, and keeps the last payload. Without a name it only
 * emits. Earlier events are not replayed. Events are ignored while a screen that a notification or link has opened
 * covers this one: they may be meant for another screen of the same kind.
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
