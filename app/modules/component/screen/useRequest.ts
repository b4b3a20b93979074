import { useCallback, useEffect, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';

interface RequestOptions {
  /** Loads again each time the screen comes back into view. */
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
        if (isOutdated.current) setData(undefined);
        else if (current.current.data !== undefined) $toast(messageOf(error));
        setFailure(messageOf(error));
        setLoading(false);
      }
      return undefined;
    }
  }, [begin]);

  const [atFirst] = useState(!refreshOnWindowFocus);
  useEffect(() => {
    if (atFirst) void refresh();
  }, [atFirst, refresh]);
  useWhileFocused(
    useCallback(() => {
      if (!atFirst) void refresh();
    }, [atFirst, refresh]),
  );

  return {
    data,
    setData,
    loading,
    /** Why there is nothing to show. */
    failure: data === undefined ? failure : undefined,
    refresh,
    /** The record has changed: what is shown of it goes if the next load fails. */
    expire: useCallback(() => void (isOutdated.current = true), []),
  };
}
