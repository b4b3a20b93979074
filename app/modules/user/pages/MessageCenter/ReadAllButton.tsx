import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { messageStore } from '@/stores/messageStore';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

export const ReadAllButton = observer(function ReadAllButton({ onPress }: { onPress: () => void }) {
  const isRead = messageStore.unreadCount === 0;
  return (
    <VyTouch disabled={isRead} style={isRead && styles.inactive} onPress={onPress}>
      <VyText style={styles.text} selectable={false}>
        全部已读
      </VyText>
    </VyTouch>
  );
});

const styles = StyleSheet.create({ inactive: { opacity: 0.5 }, text: { color: 'white' } });
