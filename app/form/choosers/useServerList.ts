import { useCallback, useEffect, useRef, useState } from 'react';
import type { AnyQuery } from '@/api/Calls';
import { messageOf } from '@/api/messageOf';
import { toList } from '@/api/normalizeReply';
import { latest } from '@/services/latest';
import { remainsHere } from '@/VyComponent/base/watchPlace';

/** Brings a list; an endpoint of the server's, for one. */
export type ListLoader<Entry> = (query: AnyQuery) => Promise<readonly Entry[] | undefined>;

const begin = latest();

/**
 * A list that the server keeps, asked for as soon as the field that offers it is there. Another query asks anew, and
 * what answered the former one is offered no longer.
 */
export function useServerList<Entry>(load?: ListLoader<Entry>, query?: object) {
  const asked = JSON.stringify(query);
  const current = useRef({ load, query, asked });
  current.current = { load, query, asked };

  const [answer, setAnswer] = useState<{ asked?: string; list: readonly Entry[] }>();
  const underWay = useRef<{ asked?: string; list: Promise<readonly Entry[]> }>(undefined);
  const [isAwaited, setAwaited] = useState(false);
  const [isLost, setLost] = useState(false);

  const ask = useCallback(() => {
    const { load, query, asked } = current.current;
    if (underWay.current && underWay.current.asked === asked) return underWay.current.list;
    const request = { asked, list: Promise.resolve(load?.(query)).then(found => toList<Entry>(found)) };
    underWay.current = request;
    const end = (isLost: boolean) => {
      if (underWay.current !== request) return;
      underWay.current = undefined;
      setLost(isLost);
    };
    request.list.then(
      list => {
        if (asked === current.current.asked) setAnswer({ asked, list });
        end(false);
      },
      () => end(true),
    );
    return request.list;
  }, []);
  useEffect(() => {
    ask().catch(failure => $warn('[useServerList]', failure));
  }, [ask, asked]);

  const list = answer && answer.asked === asked ? answer.list : undefined;
  return {
    list,
    /** Somebody waits for the list. */
    isAwaited,
    /** It could not be had. */
    isLost: isLost && !list,
    /**
     * The list for somebody who waits for it: asked for again after a failure, and a further one is told. Nothing for
     * whoever has turned to something else by then.
     */
    bring: async () => {
      const isNewest = begin();
      if (list) return list;
      const isHere = remainsHere();
      const isWanted = () => isNewest() && isHere();
      setAwaited(true);
      try {
        const found = await ask();
        return asked === current.current.asked && isWanted() ? found : undefined;
      } catch (failure) {
        if (isWanted()) $toast(messageOf(failure));
        return undefined;
      } finally {
        setAwaited(false);
      }
    },
  };
}
