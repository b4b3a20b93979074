import { StyleSheet, View } from 'react-native';
import { NoRows } from '@/VyComponent/base/list/NoRows';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

interface ScreenFailureProps {
  text: string;
  onRetry: () => void;
}

/** In place of a screen that can't be shown: a way back, and another try. */
export const ScreenFailure = ({ text, onRetry }: ScreenFailureProps) => (
  <View style={styles.screen}>
    <VyTitleBar />
    <NoRows list={{ status: 'loadErr', reloading: false, error: text, reload: onRetry }} />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
