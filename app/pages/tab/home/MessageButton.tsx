import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { messageStore } from '@/stores/messageStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { CornerBadge } from './CornerBadge';

/** Opens the message centre. The badge shows the number of unread messages. */
export const MessageButton = observer(function MessageButton() {
  const unread = messageStore.unreadCountDesc;
  return (
    <VyTouch
      accessibilityLabel={unread ? `消息，${unread}条未读` : '消息'}
      onPress={() => $navigate('MessageCenter')}
    >
      <View>
        <VyImageView name="icon_message" style={styles.icon} />
        <CornerBadge text={unread} light />
      </View>
    </VyTouch>
  );
});

const styles = StyleSheet.create({
  icon: { width: px2dp(26), height: px2dp(26), tintColor: 'white' },
});
