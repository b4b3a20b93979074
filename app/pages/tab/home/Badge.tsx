import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface BadgeProps {
  /** Empty: no badge. */
  text?: string;
  /** For a red ground. */
  light?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Badge = ({ text, light, style }: BadgeProps) =>
  text ? (
    <View style={[styles.badge, light && styles.lightBadge, style]}>
      <VyText style={[styles.text, light && styles.lightText]} selectable={false}>
        {text}
      </VyText>
    </View>
  ) : null;

const SIZE = px2dp(17);

const styles = StyleSheet.create({
  badge: {
    height: SIZE,
    minWidth: SIZE,
    paddingHorizontal: px2dp(4),
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.red,
  },
  lightBadge: { backgroundColor: 'white' },
  text: { fontSize: FontSize.fs_11, lineHeight: SIZE, fontWeight: '600', color: 'white' },
  lightText: { color: color.red },
});
