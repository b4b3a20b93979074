import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface FailureCauseProps {
  cause?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** Shows why a contract was sent back, under its tags. */
export const FailureCause = ({ cause, style }: FailureCauseProps) => (
  <View style={[styles.box, style]}>
    <View style={styles.pointer} />
    <VyText selectable={false} numberOfLines={2} style={styles.reason}>
      失败原因：<VyText style={styles.cause}>{cause || '-'}</VyText>
    </VyText>
  </View>
);

const POINTER = px2dp(8);

const styles = StyleSheet.create({
  box: { padding: px2dp(8), borderRadius: px2dp(4), backgroundColor: '#F2F3F7' },
  pointer: {
    position: 'absolute',
    top: -POINTER / 2,
    left: px2dp(16),
    width: POINTER,
    height: POINTER,
    backgroundColor: '#F2F3F7',
    transform: [{ rotate: '45deg' }],
  },
  reason: { color: color.text_secondary, fontSize: FontSize.fs_13, lineHeight: px2dp(18) },
  cause: { color: '#F25130', fontSize: FontSize.fs_13 },
});
