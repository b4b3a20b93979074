import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** What is drawn on open screens, or in tabs of them: each of it tells whether its user may enter something there. */
const drawn = new Set<{ screen?: string; takesIn: boolean }>();

function useDrawn(takesIn: boolean): void {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    const own = { screen, takesIn };
    drawn.add(own);
    return () => void drawn.delete(own);
  }, [screen, takesIn]);
}

/** For what shows records and takes nothing in: whoever has read it loses nothing when its screen is closed. */
export const useOnlyShows = (): void => useDrawn(false);

/** For what may hold unsaved input although it is part of a record. */
export const useTakesIn = (): void => useDrawn(true);

/** Whether nothing can get lost with these screens and tabs. Of a screen that says nothing, nobody knows. */
export function onlyShows(isIn: (screen: string) => boolean): boolean {
  const own = [...drawn].filter(({ screen }) => screen !== undefined && isIn(screen));
  return own.length > 0 && !own.some(({ takesIn }) => takesIn);
}
