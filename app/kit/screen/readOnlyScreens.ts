import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** What is drawn on open screens, or in tabs of them: each of it tells whether its user may enter something there. */
const declarations = new Set<{ screen?: string; hasInput: boolean }>();

function useDeclaration(hasInput: boolean): void {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    const own = { screen, hasInput };
    declarations.add(own);
    return () => void declarations.delete(own);
  }, [screen, hasInput]);
}

/** For what shows records and takes nothing in: whoever has read it loses nothing when its screen is closed. */
export const useReadOnly = (): void => useDeclaration(false);

/** For what may hold unsaved input although it is part of a record. */
export const useHasInput = (): void => useDeclaration(true);

/** Whether nothing can get lost with these screens and tabs. Of a screen that says nothing, nobody knows. */
export function isReadOnly(isIn: (screen: string) => boolean): boolean {
  const own = [...declarations].filter(({ screen }) => screen !== undefined && isIn(screen));
  return own.length > 0 && !own.some(({ hasInput }) => hasInput);
}
