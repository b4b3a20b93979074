import { useCallback, useEffect, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';
import { onRecordChanges } from './recordChanges';

interface RequestOptions {
  /** Reloads each time the screen or the app comes to the front, and when a record has changed. */
  refreshOnWindowFocus?: boolean;
  /** False if a return to the app doesn't count, as the data would change a form that the user is filling in. */
  refreshOnReturn?: boolean;
}

/**
 * Loads what a screen shows; without `load` it does nothing. No overlay appears meanwhile: render a `LoadState` until
 * the data is there.
 */
export function useRequest<Data>(
  load: (() => Promise<Data>) | undefined,
  { refreshOnWindowFocus = false, refreshOnReturn = true }: RequestOptions = {},
) {
  const [data, setData] = useState<Data>();
  const [failure, setFailure] = useState<string>();
  const [loading, setLoading] = useState(load !== undefined);
  const [startRequest] = useState(latest);
  const isOutdated = useRef(false);
  const current = useRef({ load, data, loading });
  current.current = { load, data, loading };

  const refresh = useCallback(async (): Promise<Data | undefined> => {
    if (!current.current.load) return undefined;
    const isNewest = startRequest();
    setLoading(true);
    try {
      const result = await current.current.load();
      // The server reported success, but sent no data.
      if (result === undefined) throw new Error('加载失败');
      if (isNewest()) {
        isOutdated.current = false;
        setData(result);
        setLoading(false);
      }
      return result;
    } catch (error) {
      if (isNewest()) {
        // The record has changed, so the outdated version must not stay on screen.
        if (isOutdated.current) setData(undefined);
        else if (current.current.data !== undefined) $toast(messageOf(error), { skipIfRecent: true });
        setFailure(messageOf(error));
        setLoading(false);
      }
      return undefined;
    }
  }, [startRequest]);

  const [reloadsInFront] = useState(refreshOnWindowFocus);
  const isInFront = useRef(false);
  useEffect(() => {
    if (!reloadsInFront) return void refresh();
    const refreshInFront = () => void (isInFront.current && refresh());
    return onRecordChanges({
      onChanged: () => {
        // A response that is still on its way may have the former version.
        startRequest();
        isOutdated.current = true;
        refreshInFront();
      },
      refetchRecord: refreshInFront,
      // Only the newest request counts. If that failed, the response to a pending one would be lost as well.
      onReturn: () => void (refreshOnReturn && !current.current.loading && refreshInFront()),
    });
  }, [reloadsInFront, refreshOnReturn, refresh, startRequest]);
  useWhileFocused(
    useCallback(() => {
      isInFront.current = true;
      if (reloadsInFront) void refresh();
      return () => void (isInFront.current = false);
    }, [reloadsInFront, refresh]),
  );

  return {
    data,
    setData,
    loading,
    /** Why there is no data to show. */
    failure: data === undefined ? failure : undefined,
    refresh,
    /** Whether the record has changed and not been reloaded yet. */
    isStale: useCallback(() => isOutdated.current, []),
  };
}
