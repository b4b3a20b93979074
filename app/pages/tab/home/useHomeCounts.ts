import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { api } from '@/api/api';
import { latest } from '@/services/latest';
import { userStore } from '@/stores/userStore';
import { expectedCounts, type HomeCounts, toHomeCounts } from './homeCounts';

/**
 * The counts of the home page. They are requested when it comes to the front without them, and whenever the user pulls
 * it down.
 */
export function useHomeCounts() {
  const [home, setHome] = useState<HomeCounts>(() => expectedCounts(userStore.userRoleList));
  const [refreshing, setRefreshing] = useState(false);
  const [startRequest] = useState(latest);

  const load = useCallback(async () => {
    const isNewest = startRequest();
    const next = await api.user.getHomeInfo().then(toHomeCounts, () => undefined);
    const isLast = isNewest();
    // If this fails, what is on screen stays. While counts are missing, the response to any request will do.
    if (next) setHome(shown => (isLast || !shown.counts ? next : shown));
    if (isLast) setRefreshing(false);
  }, [startRequest]);

  const isMissing = !home.counts;
  useFocusEffect(useCallback(() => void (isMissing && load()), [isMissing, load]));

  const refresh = () => {
    setRefreshing(true);
    if (!userStore.isAuthorityListSynced()) {
      userStore.getAuthorityList().catch((error: Error) => $error('[Home]', error.message));
    }
    void load();
  };
  return { ...home, refreshing, refresh };
}
