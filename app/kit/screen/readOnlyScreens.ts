import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** The components on open screens and tabs that have declared whether users can enter something in them. */
const declarations = new Set<{ screen?: string; hasInput: boolean }>();

function useDeclaration(hasInput: boolean): void {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    const own = { screen, hasInput };
    declarations.add(own);
    return () => void declarations.delete(own);
  }, [screen, hasInput]);
}

/** For components that only show records: their screen can be closed without losing any input. */
export const useReadOnly = (): void => useDeclaration(false);

/** For components that may hold unsaved input, although the rest of the screen only shows a record. */
export const useHasInput = (): void => useDeclaration(true);

/** Whether these screens and tabs can be closed without losing input. False if none of them has declared it. */
export function isReadOnly(isIn: (screen: string) => boolean): boolean {
  const own = [...declarations].filter(({ screen }) => screen !== undefined && isIn(screen));
  return own.length > 0 && !own.some(({ hasInput }) => hasInput);
}
