import { useEffect, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { PullToRefresh } from './PullToRefresh';

interface VyRefreshControlProps<Data> extends Omit<RefreshControlProps, 'refreshing'> {
  refresh?: boolean;
  /** The spinner of a pull stays until this promise settles. */
  api?: Promise<Data>;
  getData?: (data: Data) => void;
}

/**
 * Pull to refresh for a scroll view, with a spinner that stays until a promise settles.
 * @deprecated Use `PullToRefresh`.
 */
export function VyRefreshControl<Data>({
  refresh = false,
  onRefresh,
  api,
  getData,
  ...rest
}: VyRefreshControlProps<Data>) {
  const [refreshing, setRefreshing] = useState(refresh);
  useEffect(() => setRefreshing(refresh), [refresh]);

  const pull = () => {
    onRefresh?.();
    if (!api) return;
    setRefreshing(true);
    api.then(getData, () => undefined).finally(() => setRefreshing(false));
  };
  return <PullToRefresh {...rest} refreshing={refreshing} onRefresh={pull} />;
}
