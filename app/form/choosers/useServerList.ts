import { useCallback, useEffect, useRef, useState } from 'react';
import type { AnyQuery } from '@/api/Calls';
import { messageOf } from '@/api/messageOf';
import { toList } from '@/api/normalizeReply';
import { latest } from '@/services/latest';
import { watchPlace } from '@/VyComponent/base/watchPlace';

/** Loads a list. It can be an endpoint. */
export type ListLoader<Entry> = (query: AnyQuery) => Promise<readonly Entry[] | undefined>;

const startRequest = latest();

/**
 * Loads a list from the server as soon as the field is mounted. When the query changes, the list is reloaded, and the
 * former one is no longer offered.
 */
export function useServerList<Entry>(load?: ListLoader<Entry>, query?: object) {
  const queryKey = JSON.stringify(query);
  const current = useRef({ load, query, queryKey });
  current.current = { load, query, queryKey };

  const [answer, setAnswer] = useState<{ queryKey?: string; list: readonly Entry[] }>();
  const pending = useRef<{ queryKey?: string; list: Promise<readonly Entry[]> }>(undefined);
  const [isWaiting, setWaiting] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const fetchList = useCallback(() => {
    const { load, query, queryKey } = current.current;
    if (pending.current && pending.current.queryKey === queryKey) return pending.current.list;
    const request = { queryKey, list: Promise.resolve(load?.(query)).then(found => toList<Entry>(found)) };
    pending.current = request;
    const end = (hasFailed: boolean) => {
      if (pending.current !== request) return;
      pending.current = undefined;
      setFailed(hasFailed);
    };
    request.list.then(
      list => {
        if (queryKey === current.current.queryKey) setAnswer({ queryKey, list });
        end(false);
      },
      () => end(true),
    );
    return request.list;
  }, []);
  useEffect(() => {
    fetchList().catch(failure => $warn('[useServerList]', failure));
  }, [fetchList, queryKey]);

  const list = answer && answer.queryKey === queryKey ? answer.list : undefined;
  return {
    list,
    /** The user has pressed the field, and is waiting for the list. */
    isWaiting,
    /** The list couldn't be loaded. */
    hasFailed: hasFailed && !list,
    /**
     * Returns the list when the user asks for it. If loading has failed, it retries, and shows the error if that fails
     * too. If the user has moved on to something else by then, it returns undefined.
     */
    loadList: async () => {
      const isNewest = startRequest();
      if (list) return list;
      const isHere = watchPlace();
      const isWanted = () => isNewest() && isHere();
      setWaiting(true);
      try {
        const found = await fetchList();
        return queryKey === current.current.queryKey && isWanted() ? found : undefined;
      } catch (failure) {
        if (isWanted()) $toast(messageOf(failure));
        return undefined;
      } finally {
        setWaiting(false);
      }
    },
  };
}
