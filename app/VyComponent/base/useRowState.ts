import { createContext, useContext, useState } from 'react';

/** The record in this row of a list. While the user scrolls, the list reuses the row for other records. */
export const ShownRow = createContext<unknown>(undefined);

/** State of a card in a list. It is reset when the list reuses the row for another record. */
export function useRowState<Value>(initial: Value): [Value, (value: Value) => void] {
  const row = useContext(ShownRow);
  const [state, setState] = useState({ row, value: initial });
  return [state.row === row ? state.value : initial, value => setState({ row, value })];
}
