import { observer } from 'mobx-react-lite';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { loadingState } from '@/services/notices/loading';
import { color } from './theme';
import { useIsSlow } from './useIsSlow';

/** A spinner that appears only when loading takes long, and not while the loading overlay shows another one. */
export const DelayedSpinner = observer(function DelayedSpinner({ style }: { style?: StyleProp<ViewStyle> }) {
  const isSlow = useIsSlow();
  if (!isSlow || loadingState.visible) return null;
  return <ActivityIndicator color={color.red} style={style} accessibilityLabel="加载中" />;
});
