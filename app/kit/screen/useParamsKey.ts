import { useRoute } from '@react-navigation/native';
import { isEqualWith } from 'es-toolkit';
import { type ComponentType, createElement, useRef } from 'react';

/** Callbacks are new functions at each navigation, but do the same if the other parameters are equal. */
const areBothFunctions = (one: unknown, other: unknown) =>
  typeof one === 'function' && typeof other === 'function' ? true : undefined;

/**
 * A React key that changes with the parameters of the screen. Navigating back to an open screen may name another
 * record, whose state must not mix with that of the former one.
 */
export function useParamsKey(): number {
  const { params } = useRoute();
  const opening = useRef({ params, count: 0 });
  const { params: former, count } = opening.current;
  if (!isEqualWith(params, former, areBothFunctions)) opening.current = { params, count: count + 1 };
  return opening.current.count;
}

/**
 * Resets the state of a screen that is opened with other parameters:
 *
 *   export const PayCode = remountOnNewParams(function PayCode() { … });
 */
export const remountOnNewParams = (Screen: ComponentType): ComponentType =>
  function Opening() {
    return createElement(Screen, { key: useParamsKey() });
  };
