import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

export const Colours = () => (
  <View style={styles.table}>
    {Object.entries(color).map(([name, value]) => (
      <View key={name} style={styles.entry}>
        <View style={[styles.swatch, { backgroundColor: value }]} />
        <VyText numberOfLines={1} style={styles.name}>
          {name}
        </VyText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexWrap: 'wrap', marginTop: px2dp(10), rowGap: px2dp(6) },
  entry: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: px2dp(6) },
  swatch: {
    width: px2dp(18),
    height: px2dp(18),
    borderRadius: px2dp(4),
    borderWidth: 1,
    borderColor: color.line_secondary,
  },
  name: { flex: 1, fontSize: 11 },
});
