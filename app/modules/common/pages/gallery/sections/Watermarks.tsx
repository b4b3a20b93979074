/*
 * Shows a watermark over some text. The watermark comes second in the frame and is therefore drawn
 * on top.
 */
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { ImageViewerWatermark } from '@/VyComponent/base/ImageViewerWatermark';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

export const Watermarks = () => (
  <Sample name="content" wide>
    <View style={styles.frame}>
      <VyText>合同内容</VyText>
      <ImageViewerWatermark content="王建国 13800000001" />
    </View>
  </Sample>
);

/**
 * The fixed height gives the watermark an area to cover, and `overflow` clips whatever reaches
 * past it.
 */
const styles = StyleSheet.create({
  frame: { height: px2dp(180), overflow: 'hidden', backgroundColor: '#333' },
});
