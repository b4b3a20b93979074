import { useCallback, useEffect, useState } from 'react';
import { type RegionTreeNode, serverRegions } from '@/services/regions';

const NONE: readonly RegionTreeNode[] = [];

/** The server's tree of regions; empty until it has arrived. */
export function useServerRegions() {
  const [tree, setTree] = useState(NONE);
  const load = useCallback(async () => setTree((await serverRegions()).roots), []);
  useEffect(() => {
    load().catch(failure => $warn('[useServerRegions]', failure));
  }, [load]);
  return { tree, load };
}
