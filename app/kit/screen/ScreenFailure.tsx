import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { color } from '@/VyComponent/base/theme';
import { WayBackBar } from './WayBackBar';

interface ScreenFailureProps {
  text: string;
  onRetry: () => void;
}

/** Shown instead of a screen that has failed, with a way back and a retry button. */
export const ScreenFailure = (failure: ScreenFailureProps) => (
  <View style={styles.screen}>
    <WayBackBar />
    <Placeholder {...failure} />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
