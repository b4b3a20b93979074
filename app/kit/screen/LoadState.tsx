import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { px2dp } from '@/VyComponent/base/metrics';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { color } from '@/VyComponent/base/theme';

interface LoadStateProps {
  /** What `useRequest` says of a record that is not there. */
  request: { failure?: string; refresh: () => unknown };
  style?: StyleProp<ViewStyle>;
}

/** Stands where a record will be: a quiet spinner, or why it could not be loaded, with another try. */
export const LoadState = ({ request: { failure, refresh }, style }: LoadStateProps) => (
  <View style={[styles.place, style]}>
    {failure ? <Placeholder text={failure} onRetry={refresh} /> : <DelayedSpinner style={styles.spinner} />}
  </View>
);

const styles = StyleSheet.create({
  place: { flexGrow: 1, backgroundColor: color.bg_secondary },
  spinner: { marginTop: px2dp(40) },
});
