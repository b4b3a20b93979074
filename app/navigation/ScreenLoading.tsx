import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';

/** While the code of a screen is on its way. */
export const ScreenLoading = () => (
  <View style={styles.screen}>
    <ActivityIndicator color={color.primary} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.bg_primary },
});
