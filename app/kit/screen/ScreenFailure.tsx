import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { color } from '@/VyComponent/base/theme';
import { WayBackBar } from './WayBackBar';

interface ScreenFailureProps {
  text: string;
  onRetry: () => void;
}

/** In place of a screen that can't be shown: a way back, and another try. */
export const ScreenFailure = (failure: ScreenFailureProps) => (
  <View style={styles.screen}>
    <WayBackBar />
    <Placeholder {...failure} />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
