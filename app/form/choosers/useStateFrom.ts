import { isEqual } from 'es-toolkit';
import { type Dispatch, type SetStateAction, useState } from 'react';

/** State made from a value of the owner: it starts anew when that value becomes another one. */
export function useStateFrom<Source, State>(
  source: Source,
  make: (source: Source) => State,
): [State, Dispatch<SetStateAction<State>>] {
  const [state, setState] = useState(() => make(source));
  const [origin, setOrigin] = useState(source);
  // Owners often write their value down anew at each drawing.
  if (origin !== source && !isEqual(origin, source)) {
    setOrigin(source);
    setState(make(source));
  }
  return [state, setState];
}
