import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { PictureName } from '@/VyComponent/common/images/images';

interface CornerIconProps {
  name: PictureName;
  /** What the button does, for screen readers. */
  label?: string;
  onPress: () => void;
}

/** An icon button at the end of a card's title row. */
export const CornerIcon = ({ name, label, onPress }: CornerIconProps) => (
  <VyTouch accessibilityLabel={label} style={styles.touch} onPress={onPress}>
    <VyImageView name={name} style={styles.icon} />
  </VyTouch>
);

const styles = StyleSheet.create({
  touch: { marginLeft: px2dp(8) },
  icon: { width: px2dp(18), height: px2dp(18), tintColor: '#333333' },
});
