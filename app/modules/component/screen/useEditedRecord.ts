import { useEffect, useRef, useState } from 'react';
import { useRequest } from './useRequest';

/**
 * The record that a form edits. Until it is there nothing can be saved, or its fields would be overwritten with
 * the empty ones of the form; a new record has nothing to load.
 */
export function useEditedRecord<Rec extends object>(
  load: (() => Promise<Rec>) | undefined,
  fill: (record: Rec) => void,
) {
  const [failed, setFailed] = useState(false);
  const { data: record, refresh } = useRequest(
    async () => {
      setFailed(false);
      return load?.().catch((error: unknown) => {
        setFailed(true);
        throw error;
      });
    },
    { isLoading: load !== undefined },
  );
  const take = useRef(fill);
  take.current = fill;
  useEffect(() => {
    if (record) take.current(record);
  }, [record]);

  return { record, refresh, failed, canSave: !load || record !== undefined };
}
