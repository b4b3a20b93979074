/*
 * Shows two rows that reveal a delete button when swiped to the left. Both rows sit in one
 * provider, which they need in common for the behaviour the second row's text announces: one open
 * row at a time.
 */
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VySwipeable, VySwipeableProvider } from '@/VyComponent/base/VySwipeable';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Sample } from '../Sample';

/**
 * A single element shared by both rows, so it can't know which row it belongs to. Pressing it just
 * shows a toast.
 */
const remove = (
  <VyTouch
    style={{ flex: 1, justifyContent: 'center', backgroundColor: '#d92500' }}
    onPress={() => $toast('删除')}
  >
    <VyText style={{ color: 'white', textAlign: 'center' }}>删除</VyText>
  </VyTouch>
);

export const Rows = () => (
  <Sample name="VySwipeable" wide>
    <VySwipeableProvider>
      {['向左滑动', '一次只打开一行'].map(text => (
        <VySwipeable key={text} rightButtons={[remove]}>
          <VyText style={styles.row}>{text}</VyText>
        </VySwipeable>
      ))}
    </VySwipeableProvider>
  </Sample>
);

const styles = StyleSheet.create({
  row: { padding: px2dp(16), backgroundColor: '#f8f9fa' },
});
