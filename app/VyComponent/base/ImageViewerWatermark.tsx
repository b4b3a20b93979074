import { range } from 'es-toolkit';
import { StyleSheet, Text, View } from 'react-native';
import { useWindowSize } from '@/platform/window';
import { px2dp } from './metrics';

export interface ImageViewerWatermarkProps {
  content?: string;
  /** The minimum width of a mark. The pattern also extends this far beyond both sides of the screen. */
  width?: number;
  /** The vertical distance between two marks. */
  height?: number;
  /** Degrees. */
  rotateZ?: number;
}

/** Repeats a faint text over everything below it. Touches pass through. */
export function ImageViewerWatermark({
  content = '我是水印',
  width = 80,
  height = px2dp(100),
  rotateZ = -20,
}: ImageViewerWatermarkProps) {
  const window = useWindowSize();
  // Each column is one text with a mark on every line. A view per mark would add up to a hundred views.
  const column = Array(Math.floor(window.height / height + 1))
    .fill(content)
    .join('\n');
  const columns = Math.max(5, Math.ceil((window.width + 2 * width) / (MARGIN + width)));
  return (
    <View style={[styles.layer, { left: -width, right: -width }]} aria-hidden>
      <View style={[styles.row, { transform: [{ rotate: `${rotateZ}deg` }] }]}>
        {range(columns).map(index => (
          <Text
            key={index}
            allowFontScaling={false}
            selectable={false}
            style={[styles.column, index % 2 === 0 && styles.lower, { minWidth: width, lineHeight: height }]}
          >
            {column}
          </Text>
        ))}
      </View>
    </View>
  );
}

const MARGIN = px2dp(60);

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  row: { flexDirection: 'row' },
  column: {
    flexShrink: 0,
    marginLeft: MARGIN,
    color: 'rgba(204,204,204,0.25)',
    fontSize: px2dp(13),
    textAlign: 'center',
  },
  lower: { marginTop: px2dp(50) },
});
