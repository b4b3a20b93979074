import { useEffect, useRef } from 'react';
import { useRequest } from './useRequest';

/**
 * The record that a form edits. Until it is there nothing can be entered or saved, or its fields would be overwritten
 * with the empty ones of the form; a new record has nothing to load.
 */
export function useEditedRecord<Rec extends object>(
  load: (() => Promise<Rec>) | undefined,
  fill: (record: Rec) => void,
) {
  const { data: record, ...request } = useRequest(load);
  const take = useRef(fill);
  take.current = fill;
  useEffect(() => {
    if (record) take.current(record);
  }, [record]);

  return { ...request, record, canSave: !load || record !== undefined };
}
