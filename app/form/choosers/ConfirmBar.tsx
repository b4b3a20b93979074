import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';

/** The button under a list that is confirmed as a whole. */
export const ConfirmBar = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.bar}>
    <VyButton title="确定" size="small" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    padding: px2dp(10),
    alignItems: 'center',
    borderBottomWidth: px2dp(1),
    borderBottomColor: color.line_tertiary,
  },
});
