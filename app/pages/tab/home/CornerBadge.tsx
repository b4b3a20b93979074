import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface CornerBadgeProps {
  /** An empty text shows no badge. */
  text?: string;
  /** For a red background. */
  light?: boolean;
}

/** A number or a short word at the upper right corner of the view around it. */
export const CornerBadge = ({ text, light }: CornerBadgeProps) =>
  text ? (
    <View style={[styles.badge, light && styles.lightBadge]}>
      <VyText style={[styles.text, light && styles.lightText]} selectable={false}>
        {text}
      </VyText>
    </View>
  ) : null;

const SIZE = px2dp(17);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -px2dp(6),
    right: -px2dp(8),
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
