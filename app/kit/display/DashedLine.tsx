/*
 * Draws a horizontal or vertical line, as a plain view if it is solid and as SVG if it is dashed.
 * By default, a dash of 4 and a gap of 2 repeat every 6 units.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';

interface DashedLineProps {
  axis?: 'horizontal' | 'vertical';
  /** 0 draws a solid line. */
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A line that is as long as its container. */
export function DashedLine({
  axis = 'horizontal',
  dashGap = 2,
  dashLength = 4,
  dashThickness = 2,
  dashColor = '#000',
  style,
}: DashedLineProps) {
  const isHorizontal = axis === 'horizontal';
  const size = isHorizontal ? { height: dashThickness } : { width: dashThickness };
  if (dashGap === 0) return <View style={[size, { backgroundColor: dashColor }, style]} />;

  // A stroke is centred on its coordinates. With a thickness of 2, the line runs at 1 and covers 0
  // to 2; at 0, half of it would fall outside the drawing.
  const middle = dashThickness / 2;
  const line = isHorizontal
    ? { x1: 0, y1: middle, x2: '100%', y2: middle }
    : { x1: middle, y1: 0, x2: middle, y2: '100%' };
  return (
    <View style={[size, style]}>
      <Svg width="100%" height="100%">
        <Line
          {...line}
          stroke={dashColor}
          strokeWidth={dashThickness}
          strokeDasharray={[dashLength, dashGap]}
        />
      </Svg>
    </View>
  );
}
