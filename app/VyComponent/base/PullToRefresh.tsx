import { RefreshControl, type RefreshControlProps } from 'react-native';
import { color } from './theme';

/** A scroll view's `refreshControl`. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl colors={[color.red]} tintColor={color.red} {...props} />;
}
