import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';

/** The 确定 button of a sheet in which a choice only counts once it is confirmed. */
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
