import { useCallback, useEffect, useState } from 'react';
import { api } from '@/api/api';
import { latest } from '@/services/latest';
import { userStore } from '@/stores/userStore';
import { expectedCounts, type HomeCounts, toHomeCounts } from './homeCounts';

/** The counts of the home page, loaded once and whenever the user pulls the page down. */
export function useHomeCounts() {
  const [home, setHome] = useState<HomeCounts>(() => expectedCounts(userStore.userRoleList));
  const [refreshing, setRefreshing] = useState(false);
  const [startRequest] = useState(latest);

  const load = useCallback(async () => {
    const isNewest = startRequest();
    // If this fails, counts that are on screen stay, but a placeholder disappears.
    const next = await api.user.getHomeInfo().then(
      reply => toHomeCounts(reply),
      () => undefined,
    );
    if (!isNewest()) return;
    setHome(shown => next ?? (shown.counts ? shown : toHomeCounts()));
    setRefreshing(false);
  }, [startRequest]);

  useEffect(() => void load(), [load]);

  const refresh = () => {
    setRefreshing(true);
    if (!userStore.isAuthorityListSynced()) {
      userStore.getAuthorityList().catch((error: Error) => $error('[Home]', error.message));
    }
    void load();
  };
  return { ...home, refreshing, refresh };
}
