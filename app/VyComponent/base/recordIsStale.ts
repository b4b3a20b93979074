import { createContext, useContext } from 'react';

/** For buttons that don't act on the record around them, such as a retry button or those of a dialog. */
export const neverStale = () => false;

/** Whether the surrounding record has changed and hasn't been reloaded yet. Buttons check this when pressed. */
export const RecordIsStale = createContext<() => boolean>(neverStale);

/** For buttons that act on a record. While that is reloading, the returned function shows a toast and returns true. */
export function useRecordIsStale(): () => boolean {
  const isStale = useContext(RecordIsStale);
  return () => {
    const waits = isStale();
    if (waits) $toast('正在刷新，请稍后再试');
    return waits;
  };
}
