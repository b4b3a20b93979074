/*
 * Shows three gradient boxes: the default direction, the column direction and one with explicit
 * color positions.
 */
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyGradients } from '@/VyComponent/base/VyGradients';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

/**
 * Each location belongs to the color at the same index, so both arrays need the same length. With
 * 0, 0.2 and 1 the second color is reached after a fifth of the way and the change to the third
 * takes the rest.
 */
export const Gradients = () => (
  <Sample name="row, column, locations" row>
    <VyGradients colors={['#D92500', '#EE4C00']} style={styles.box}>
      <VyText style={styles.text}>row</VyText>
    </VyGradients>
    <VyGradients colors={['#3071f2', '#e1f0fa']} type="column" style={styles.box}>
      <VyText style={styles.text}>column</VyText>
    </VyGradients>
    <VyGradients colors={['#00be4f', '#f2b230', '#f22900']} locations={[0, 0.2, 1]} style={styles.box}>
      <VyText style={styles.text}>locations</VyText>
    </VyGradients>
  </Sample>
);

const styles = StyleSheet.create({
  box: {
    width: px2dp(95),
    height: px2dp(60),
    borderRadius: px2dp(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { color: 'white' },
});
