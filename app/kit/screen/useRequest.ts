import { useCallback, useEffect, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';
import { onRecordChanges } from './recordChanges';

interface RequestOptions {
  /** Loads again each time the screen comes back into view, and when a record has changed. */
  refreshOnWindowFocus?: boolean;
}

/**
 * The record that a screen shows; without `load` there is none to wait for. Nothing is covered meanwhile: `LoadState`
 * draws how it stands until the record is there.
 */
export function useRequest<Data>(
  load: (() => Promise<Data>) | undefined,
  { refreshOnWindowFocus = false }: RequestOptions = {},
) {
  const [data, setData] = useState<Data>();
  const [failure, setFailure] = useState<string>();
  const [loading, setLoading] = useState(load !== undefined);
  const [begin] = useState(latest);
  const isOutdated = useRef(false);
  const current = useRef({ load, data });
  current.current = { load, data };

  const refresh = useCallback(async (): Promise<Data | undefined> => {
    if (!current.current.load) return undefined;
    const isNewest = begin();
    setLoading(true);
    try {
      const result = await current.current.load();
      // The server agreed, and sent nothing.
      if (result === undefined) throw new Error('加载失败');
      if (isNewest()) {
        isOutdated.current = false;
        setData(result);
        setLoading(false);
      }
      return result;
    } catch (error) {
      if (isNewest()) {
        // What is shown of a record that has changed does not pass for what it is now.
        if (isOutdated.current) setData(undefined);
        else if (current.current.data !== undefined) $toast(messageOf(error), { ifSilent: true });
        setFailure(messageOf(error));
        setLoading(false);
      }
      return undefined;
    }
  }, [begin]);

  const [follows] = useState(refreshOnWindowFocus);
  const isInFront = useRef(false);
  useEffect(() => {
    if (!follows) return void refresh();
    const again = () => void (isInFront.current && refresh());
    return onRecordChanges({
      changed: () => {
        isOutdated.current = true;
        again();
      },
      again,
    });
  }, [follows, refresh]);
  useWhileFocused(
    useCallback(() => {
      isInFront.current = true;
      if (follows) void refresh();
      return () => void (isInFront.current = false);
    }, [follows, refresh]),
  );

  return {
    data,
    setData,
    loading,
    /** Why there is nothing to show. */
    failure: data === undefined ? failure : undefined,
    refresh,
    /** The record has changed, and its new state is not there yet. */
    isDue: useCallback(() => isOutdated.current, []),
  };
}
