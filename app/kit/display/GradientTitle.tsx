import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyGradients } from '@/VyComponent/base/VyGradients';
import { VyText } from '@/VyComponent/base/VyText';

const COLORS = ['#dd401f', '#fff'] as const;
const BOTTOM_LEFT = { x: 0, y: 1 };
const TOP_RIGHT = { x: 1, y: 0 };

/** The title of a section, underlined by a short bar that fades out. */
export const GradientTitle = ({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <VyGradients colors={COLORS} start={BOTTOM_LEFT} end={TOP_RIGHT} style={styles.bar} />
    <VyText style={styles.title} numberOfLines={1} selectable={false}>
      {title}
    </VyText>
  </View>
);

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start' },
  bar: { position: 'absolute', left: 0, bottom: px2dp(2), width: px2dp(34), height: px2dp(4) },
  title: { fontSize: FontSize.fs_15, fontWeight: 'bold' },
});
