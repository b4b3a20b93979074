import { useCallback, useEffect, useRef, useState } from 'react';
import type { AnyQuery } from '@/api/Calls';
import { messageOf } from '@/api/messageOf';
import { toList } from '@/api/normalizeReply';
import { latest } from '@/services/latest';
import { watchPlace } from '@/VyComponent/base/watchPlace';

/** Brings a list; an endpoint of the server's, for one. */
export type ListLoader<Entry> = (query: AnyQuery) => Promise<readonly Entry[] | undefined>;

const startRequest = latest();

/**
 * A list that the server keeps, asked for as soon as the field that offers it is there. Another query asks anew, and
 * what answered the former one is offered no longer.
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
    /** Somebody waits for the list. */
    isWaiting,
    /** It could not be had. */
    hasFailed: hasFailed && !list,
    /**
     * The list for somebody who waits for it: asked for again after a failure, and a further one is told. Nothing for
     * whoever has turned to something else by then.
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
