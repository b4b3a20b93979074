import { StyleSheet, View } from 'react-native';
import { px2dp } from './metrics';

/** What a thumb hits for certain. */
const THUMB = px2dp(44);

export interface HitArea {
  width?: number;
  height?: number;
}

/** Of what empties a text: whoever wants to type on at its end must not lose it. */
export const BESIDE_TEXT: HitArea = { width: px2dp(28) };

/**
 * Lies under what a small control shows and takes the presses around it, on every platform: browsers know no
 * `hitSlop`, and a near miss would open the record behind. Where other controls stand close by, it has to be smaller.
 */
export const TouchTarget = ({ width = THUMB, height = THUMB }: HitArea) => (
  // Android leaves out views that show nothing, unless they are kept from collapsing.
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
