import { useEffect, useState } from 'react';
import { hideLoading, showLoading } from '@/services/notices/loading';

/** A list that the server keeps, asked for as soon as the field that offers it is there. */
export function useServerList<Entry>(load?: () => Promise<readonly Entry[] | undefined>) {
  const [list, setList] = useState<readonly Entry[]>();
  const [ask] = useState(() => async () => {
    if (!load) return [];
    const found = (await load()) ?? [];
    setList(found);
    return found;
  });
  useEffect(() => {
    ask().catch(failure => $warn('[useServerList]', failure));
  }, [ask]);

  return {
    list,
    /** The list for somebody who waits for it: asked for again after a failure, and a further one is told. */
    bring: async () => {
      if (list) return list;
      showLoading();
      return ask()
        .catch((failure: Error) => void $toast(failure.message))
        .finally(hideLoading);
    },
  };
}
