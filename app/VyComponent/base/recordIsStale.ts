import { createContext, useContext } from 'react';

/** For buttons that are about no record, though one stands around them: another try, what a dialog asks. */
export const neverStale = () => false;

/** Whether the record around has changed and not come anew yet. It is asked when a button is pressed. */
export const RecordIsStale = createContext<() => boolean>(neverStale);

/** For the buttons of a record: until its new state is there, a press only says that it is on its way. */
export function useRecordIsStale(): () => boolean {
  const isStale = useContext(RecordIsStale);
  return () => {
    const waits = isStale();
    if (waits) $toast('正在刷新，请稍后再试');
    return waits;
  };
}
