import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface OtherBillProps {
  name: string;
  onPress: () => void;
}

/** The button that switches between the bill for the rent and the bill for the service fee. */
export const OtherBill = ({ name, onPress }: OtherBillProps) => (
  <VyTouch accessibilityRole="button" style={styles.bar} onPress={onPress}>
    <VyText selectable={false} style={styles.text}>
      点击查看【{name}】
    </VyText>
    <VyImageView name="arrow_down" style={styles.arrow} />
  </VyTouch>
);

const styles = StyleSheet.create({
  bar: {
    height: px2dp(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px2dp(4),
    backgroundColor: '#FFE9B8',
  },
  text: { color: '#7A4100' },
  arrow: { width: px2dp(14), height: px2dp(14) },
});
