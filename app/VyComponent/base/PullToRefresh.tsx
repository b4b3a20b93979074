import { RefreshControl, type RefreshControlProps } from 'react-native';
import { color } from './theme';

/** For the `refreshControl` of a scroll view. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl colors={[color.red]} tintColor={color.red} {...props} />;
}
