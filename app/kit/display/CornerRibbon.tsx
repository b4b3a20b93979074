import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import type { PictureName } from '@/VyComponent/common/images/images';

interface CornerRibbonProps {
  /** Empty: the card has no ribbon. */
  imgName?: PictureName | '';
  style?: StyleProp<ViewStyle>;
}

/** The coloured edge above a card, which shows the mode of cooperation. The card covers its lower half. */
export const CornerRibbon = ({ imgName = 'rectangle_blue', style }: CornerRibbonProps) => (
  <View style={[styles.strip, style]}>
    {!!imgName && <VyImageView name={imgName} resizeMode="stretch" style={styles.ribbon} />}
  </View>
);

const styles = StyleSheet.create({
  strip: { height: px2dp(8) },
  ribbon: { position: 'absolute', top: 0, left: 0, width: '100%', height: px2dp(16) },
});
