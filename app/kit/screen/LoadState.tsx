import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { px2dp } from '@/VyComponent/base/metrics';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { color } from '@/VyComponent/base/theme';

interface LoadStateProps {
  /** The result of `useRequest`, as long as it has no data. */
  request: { failure?: string; refresh: () => unknown };
  style?: StyleProp<ViewStyle>;
}

/** A placeholder until a record has loaded: a spinner, or the reason for the failure with a retry button. */
export const LoadState = ({ request: { failure, refresh }, style }: LoadStateProps) => (
  <View style={[styles.place, style]}>
    {failure ? <Placeholder text={failure} onRetry={refresh} /> : <DelayedSpinner style={styles.spinner} />}
  </View>
);

const styles = StyleSheet.create({
  place: { flexGrow: 1, backgroundColor: color.bg_secondary },
  spinner: { marginTop: px2dp(40) },
});
