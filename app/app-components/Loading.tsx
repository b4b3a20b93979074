import { ActivityIndicator } from 'react-native';
import { Style } from './Style';

/** @deprecated Use `LoadState`. */
export const Loading = () => (
  <ActivityIndicator color={Style.colors.PRIMARY} accessibilityLabel="加载中" style={{ padding: 16 }} />
);
