import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** The keys of open screens, or of tabs in them, that take nothing in. */
export const onlyShowing: ReadonlySet<string> = new Set();

/** For what shows records and takes nothing in: whoever has read it loses nothing when its screen is closed. */
export function useOnlyShows(): void {
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!key) return;
    const open = onlyShowing as Set<string>;
    open.add(key);
    return () => void open.delete(key);
  }, [key]);
}
