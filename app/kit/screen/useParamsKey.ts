import { useRoute } from '@react-navigation/native';
import { isEqualWith } from 'es-toolkit';
import { useRef } from 'react';

/** Functions are written anew for each way to a screen; what they do follows from the rest. */
const bothDo = (one: unknown, other: unknown) =>
  typeof one === 'function' && typeof other === 'function' ? true : undefined;

/**
 * A key for what a screen keeps of the record that it was opened for: a way back to it may ask for another one, of which
 * nothing must mix with the former.
 */
export function useOpening(): number {
  const { params } = useRoute();
  const opening = useRef({ params, count: 0 });
  const { params: former, count } = opening.current;
  if (!isEqualWith(params, former, bothDo)) opening.current = { params, count: count + 1 };
  return opening.current.count;
}
