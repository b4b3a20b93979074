import { useEffect, useState } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { color } from './theme';

/** Shows once a load takes long: a quick answer needs no spinner before it. */
export function SlowSpinner({ style }: { style?: StyleProp<ViewStyle> }) {
  const [slow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return slow && <ActivityIndicator color={color.red} style={style} accessibilityLabel="加载中" />;
}
