import { isEqual } from 'es-toolkit';
import { type Dispatch, type SetStateAction, useState } from 'react';

/** State that is derived from a prop, and reset when that prop changes. */
export function useStateFrom<Source, State>(
  source: Source,
  make: (source: Source) => State,
): [State, Dispatch<SetStateAction<State>>] {
  const [state, setState] = useState(() => make(source));
  const [origin, setOrigin] = useState(source);
  // Parents often create an equal value on each render, which must not reset the state.
  if (origin !== source && !isEqual(origin, source)) {
    setOrigin(source);
    setState(make(source));
  }
  return [state, setState];
}
