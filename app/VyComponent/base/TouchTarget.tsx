import { StyleSheet, View } from 'react-native';
import { px2dp } from './metrics';

/** The smallest size that a thumb hits reliably. */
const THUMB = px2dp(44);

export interface HitArea {
  width?: number;
  height?: number;
}

/** A narrower hit area for clear buttons, so that tapping the end of the text doesn't clear it. */
export const BESIDE_TEXT: HitArea = { width: px2dp(28) };

/**
 * Enlarges the hit area of a small control, because a near miss would open the record behind it. Unlike `hitSlop`, it
 * works in browsers too. It has to be smaller where other controls are close by.
 */
export const TouchTarget = ({ width = THUMB, height = THUMB }: HitArea) => (
  // Android removes views that draw nothing, unless `collapsable` is false.
  <View collapsable={false} style={[styles.hitArea, { minWidth: width, minHeight: height }]} />
);

const styles = StyleSheet.create({
  hitArea: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
