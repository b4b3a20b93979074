import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { PictureName } from '@/VyComponent/common/images/images';

interface CornerIconProps {
  name: PictureName;
  /** What it does, for screen readers. */
  label?: string;
  onPress: () => void;
}

/** Something to press at the end of a title's row. It takes the presses around it too: the card would open at them. */
export const CornerIcon = ({ name, label, onPress }: CornerIconProps) => (
  <VyTouch accessibilityLabel={label} style={styles.touch} onPress={onPress}>
    <VyImageView name={name} style={styles.icon} />
  </VyTouch>
);

const styles = StyleSheet.create({
  touch: { padding: px2dp(12), margin: px2dp(-12), marginLeft: px2dp(-4) },
  icon: { width: px2dp(18), height: px2dp(18), tintColor: '#333333' },
});
