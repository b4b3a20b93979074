import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { latest } from '@/services/latest';
import { loadShown, messageOf } from './runTask';

interface RequestOptions {
  /** Loads again each time the screen comes back into view. */
  refreshOnWindowFocus?: boolean;
  /** False: the first load shows no overlay. */
  isLoading?: boolean;
}

/** The record a screen shows. A failed load is told to the user and keeps what was there. */
export function useRequest<Data>(
  load: () => Promise<Data>,
  { refreshOnWindowFocus = false, isLoading = true }: RequestOptions = {},
) {
  const [data, setData] = useState<Data>();
  const [failed, setFailed] = useState(false);
  const [begin] = useState(latest);
  const current = useRef(load);
  current.current = load;

  const run = useCallback(
    async (overlay: boolean): Promise<Data | undefined> => {
      const isNewest = begin();
      const attempt = async () => {
        try {
          const result = await current.current();
          if (result !== undefined && isNewest()) setData(result);
          return result;
        } catch (error) {
          if (isNewest()) setFailed(true);
          throw error;
        }
      };
      setFailed(false);
      return overlay ? loadShown(attempt) : attempt().catch(error => void $toast(messageOf(error)));
    },
    [begin],
  );

  const first = useRef({ refreshOnWindowFocus, isLoading });
  useEffect(() => {
    if (!first.current.refreshOnWindowFocus) void run(first.current.isLoading);
  }, [run]);
  useFocusEffect(
    useCallback(() => {
      if (first.current.refreshOnWindowFocus) void run(true);
    }, [run]),
  );

  return {
    data,
    setData,
    /** The last load failed, and there is nothing from before. */
    failed: failed && data === undefined,
    refresh: useCallback(() => run(false), [run]),
  };
}
