import { StyleSheet, View } from 'react-native';
import type { MessageRecord } from '@/stores/messageStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface MessageRowProps {
  message: MessageRecord;
  onPress: () => void;
}

export function MessageRow({ message, onPress }: MessageRowProps) {
  const { title, content, createTime, status } = message;
  const isUnread = status === 'UNREAD';
  return (
    <VyTouch style={styles.row} onPress={onPress}>
      <View style={styles.ground}>
        <VyImageView name="icon_message" style={styles.icon} />
        {isUnread && <View style={styles.dot} accessibilityLabel="未读" />}
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <VyText style={[styles.title, isUnread && styles.unread]} numberOfLines={1} selectable={false}>
            {title || '-'}
          </VyText>
          <VyText style={styles.time} selectable={false}>
            {createTime || '-'}
          </VyText>
        </View>
        <VyText style={styles.content} numberOfLines={2} selectable={false}>
          {content || '-'}
        </VyText>
      </View>
    </VyTouch>
  );
}

const GROUND = px2dp(40);

const styles = StyleSheet.create({
  row: {
    height: px2dp(82),
    paddingLeft: px2dp(15),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(12),
    backgroundColor: 'white',
  },
  ground: {
    width: GROUND,
    height: GROUND,
    borderRadius: GROUND / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FBE7E3',
  },
  icon: { width: px2dp(20), height: px2dp(20), tintColor: color.red },
  dot: {
    position: 'absolute',
    top: px2dp(1),
    right: px2dp(1),
    width: px2dp(9),
    height: px2dp(9),
    borderRadius: px2dp(5),
    backgroundColor: color.red,
  },
  texts: {
    flex: 1,
    height: '100%',
    paddingRight: px2dp(15),
    justifyContent: 'center',
    gap: px2dp(4),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line_secondary,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: px2dp(8) },
  title: { flex: 1, fontSize: FontSize.fs_15 },
  unread: { fontWeight: '600' },
  time: { fontSize: FontSize.fs_11, color: color.text_tertiary },
  content: { fontSize: FontSize.fs_12, lineHeight: px2dp(17), color: color.text_secondary },
});
