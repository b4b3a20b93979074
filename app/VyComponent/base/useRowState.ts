import { createContext, useContext, useState } from 'react';

/** The record that a list shows in this place. The list recycles the place for others while it scrolls. */
export const ShownRow = createContext<unknown>(undefined);

/** State of a card that goes with its record: the next record in this place starts anew. */
export function useRowState<Value>(initial: Value): [Value, (value: Value) => void] {
  const row = useContext(ShownRow);
  const [held, setHeld] = useState({ row, value: initial });
  return [held.row === row ? held.value : initial, value => setHeld({ row, value })];
}
