import { useEffect, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { PullToRefresh } from './PullToRefresh';

interface VyRefreshControlProps<Data> extends Omit<RefreshControlProps, 'refreshing'> {
  refresh?: boolean;
  /** What a pull waits for. */
  api?: Promise<Data>;
  getData?: (data: Data) => void;
}

/** A scroll view's pull to refresh that ends with a promise. */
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
